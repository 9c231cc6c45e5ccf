/*
 * Checks the phone field's text by typing and deleting key by key, and by edits that change it in
 * one go.
 */
import { formatPhoneNumber } from './formatPhoneNumber';

/** What the field shows after each key, pressed at its end. */
function shownAfter(keys: string[], start = '') {
  // Carried from key to key, because the formatter needs the text shown before the edit to notice
  // a lost hyphen.
  let shown = start;
  return keys.map((key) => {
    shown = formatPhoneNumber(key === 'Backspace' ? shown.slice(0, -1) : shown + key, shown);
    return shown;
  });
}

it('grows into a whole number, and takes no digit more', () => {
  expect(shownAfter([...'119876543210'])).toEqual([
    '(1',
    '(11',
    '(11) 9',
    '(11) 98',
    '(11) 987',
    '(11) 9876',
    '(11) 98765-',
    '(11) 98765-4',
    '(11) 98765-43',
    '(11) 98765-432',
    '(11) 98765-4321',
    '(11) 98765-4321',
  ]);
});

it('can be deleted key by key', () => {
  // The third Backspace hits the hyphen and takes the 5 before it along. Nine empty the field, and
  // the tenth finds nothing to delete.
  const shown = shownAfter(Array(10).fill('Backspace'), '(11) 98765-43');
  expect(shown.slice(0, 4)).toEqual(['(11) 98765-4', '(11) 98765-', '(11) 9876', '(11) 987']);
  expect(shown.at(-1)).toBe('');
});

it.each([
  ['11987654321', '', '(11) 98765-4321'],
  ['(11) 987654321', '(11) 98765-4321', '(11) 98764-321'],
])('makes %p of what was %p into %p', (typed, shown, expected) => {
  // In the second case only the hyphen was removed, so the digit before it goes: 11987654321
  // becomes 1198764321.
  expect(formatPhoneNumber(typed, shown)).toBe(expected);
});
