/*
 * Checks the answer for iPhones on either side of the X and for an Android phone.
 */
import { system } from '../../base';
import { hasHomeIndicator } from './hasHomeIndicator';

describe('home indicator', () => {
  it.each([
    ['iPhone SE', false],
    ['iPhone 8', false],
    ['iPhone X', true],
    ['iPhone 12', true],
  ])('of the %s: %p', (model, expected) => {
    // Without this the iPhone X and 12 could not give true.
    jest.replaceProperty(system, 'isIos', true);
    expect(hasHomeIndicator(model)).toBe(expected);
  });

  it('is none on Android', () => {
    expect(hasHomeIndicator('Moto G54')).toBe(false);
  });
});
