/** A whole number from `from` up to, but not, `to`. */
export const getRandomInt = (from: number, to: number) => from + Math.floor(Math.random() * (to - from));
