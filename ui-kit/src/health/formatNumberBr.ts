/** 12345.6 as "12.345,6". */
export const formatNumberBr = (number: number) => number.toLocaleString('pt-BR');
