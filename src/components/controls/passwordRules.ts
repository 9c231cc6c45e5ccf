const SHORTEST = 8;

// Each answers null while nothing is typed.

export const lengthValidator = (password: string) => (password ? password.length >= SHORTEST : null);

export const digitValidator = (password: string) => (password ? /[0-9]/.test(password) : null);
