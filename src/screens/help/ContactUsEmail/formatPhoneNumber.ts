const HYPHEN_AFTER = 7;

/** The text that the phone field shows after an edit: as much as there is yet of "(11) 98765-4321". */
export function formatPhoneNumber(typed: string, shown: string) {
  let digits = typed.replace(/\D/g, '').slice(0, 11);
  // Alone it would come back at once, and Backspace get no further.
  const hasLostHyphen = shown.includes('-') && typed === shown.replace('-', '');
  if (hasLostHyphen) digits = digits.slice(0, HYPHEN_AFTER - 1) + digits.slice(HYPHEN_AFTER);

  if (digits === '') return '';
  if (digits.length < 3) return `(${digits}`;
  const number = digits.slice(2, HYPHEN_AFTER);
  const rest = digits.length < HYPHEN_AFTER ? '' : `-${digits.slice(HYPHEN_AFTER)}`;
  return `(${digits.slice(0, 2)}) ${number}${rest}`;
}
