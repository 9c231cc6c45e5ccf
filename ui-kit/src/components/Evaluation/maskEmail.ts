/** Hides the last five characters before the "@". */
export const maskEmail = (email: string) =>
  email.replace(/[^@]{1,5}@/, ({ length }) => `${'*'.repeat(length - 1)}@`);
