/** 1234.56 as "1234,6", and 1234 as it is. */
export const formatDecimalBr = (number: number) => String(Math.round(number * 10) / 10).replace('.', ',');
