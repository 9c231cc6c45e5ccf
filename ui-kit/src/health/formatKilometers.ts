/** 5234 metres as "5,23". Rounded before it is written: `toFixed` alone makes 1,00 of 1005. */
export const formatKilometers = (meters: number, decimals = 2) =>
  (Math.round((meters * 10 ** decimals) / 1000) / 10 ** decimals).toFixed(decimals).replace('.', ',');
