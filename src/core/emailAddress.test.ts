/*
 * Pins down what counts as an address and how much of one stays readable, including odd input that
 * passes the loose pattern.
 */
import { censorEmail, validateEmail } from './emailAddress';

it.each([
  ['Ana.Souza+relogio@orvalen.example', true],
  ['.a..b@orvalen.example', true],
  ['ana@---..br', true],
  ['', false],
  [' ana@orvalen.example', false],
  ['ana@orvalen.example\n', false],
  ['ana@orvalen', false],
  ['ana@.example', false],
  ['ana@orvalen.', false],
  ['ana@souza@orvalen.example', false],
  ['graça@orvalen.example', false],
])('tells whether "%s" is an e-mail address', (text, isAddress) => {
  expect(validateEmail(text)).toBe(isAddress);
});

// Three fifths of the local part are hidden, rounded: for `marina` 6 * 3 / 5 = 3.6 gives 4 stars
// and leaves `ma`. A second `@` and what follows it are dropped.
it.each([
  ['a@x.br', '*@x.br'],
  ['maria@x.br', 'ma***@x.br'],
  ['marina@x.br', 'ma****@x.br'],
  ['ana@x.br@y.br', 'a**@x.br'],
  ['@x.br', '@x.br'],
  ['ana@', undefined],
  ['ana', undefined],
  ['', undefined],
  [undefined, undefined],
])('hides most of who %s is', (address, censored) => {
  expect(censorEmail(address)).toBe(censored);
});
