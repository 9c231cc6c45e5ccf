/*
 * Checks first how items are searched and grouped, then what presses choose. For the first part
 * the sections are joined into one string, which shows titles, order and contents at once. The
 * second mounts the selector under an owner that keeps the items, as the choice is drawn from what
 * the owner gives back.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoSimpleItemSelector } from './BrevanoSimpleItemSelector';
import { itemSections } from './itemSections';

describe('item sections', () => {
  // 'Lima@Sul' is 'Lima' in the section 'Sul'; without an '@' the section is undefined.
  const entry = (name: string) => {
    const [text = '', sectionName] = name.split('@');
    return { text, sectionName, checked: false };
  };

  // Sections are sorted with 'Ásia' before 'Sul', and items without one come last. Their title is
  // empty when no found item has a section. Blank texts drop out, spaces around a section's name
  // don't count, and a search ignores case and accents.
  it.each([
    ['', ['Bike', 'Yoga'], ': Bike, Yoga'],
    [
      '',
      ['Bike', ' ', 'Lima@Sul', 'Xangai@Ásia', 'Apia@Zona'],
      'Ásia: Xangai | Sul: Lima | Zona: Apia | Não categorizados: Bike',
    ],
    ['SAO', ['São Paulo@Sul ', 'Lima@Sul'], 'Sul: São Paulo'],
    ['são', ['Sao Paulo', 'Lima@Sul'], ': Sao Paulo'],
  ])('of a search for %j in %j', (search, names, expected) => {
    const sections = itemSections(names.map(entry), search).map(
      ({ title, data }) => `${title}: ${data.map(({ text }) => text).join(', ')}`,
    );
    expect(sections.join(' | ')).toBe(expected);
  });
});

const refuse = jest.fn();

/** Keeps what is chosen: that is all that the selector needs of its owner. */
function Owner(props: { selectOnlyOne?: boolean; maxSelected?: number }) {
  const [items, setItems] = useState(['a', 'b', 'c'].map((text) => ({ text, checked: false })));
  return (
    <BrevanoSimpleItemSelector
      items={items}
      setItems={setItems}
      extractKey={({ text }) => text}
      onSelectionLimitExceeded={refuse}
      {...props}
    />
  );
}

describe('item selector', () => {
  // The list goes on drawing by itself otherwise.
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  // Each letter is a press. In 'abcac' with two at most, a and b are chosen and c is refused; the
  // second a lets a go, and the last c takes the free place: 'bc' and one refusal.
  it.each([
    ['several', {}, 'abca', 'bc', 0],
    ['two at most', { maxSelected: 2 }, 'abcac', 'bc', 1],
    ['one', { selectOnlyOne: true }, 'ab', 'b', 0],
    ['one', { selectOnlyOne: true }, 'aa', '', 0],
    ['one, to be let go before another', { selectOnlyOne: true, maxSelected: 1 }, 'ab', 'a', 1],
  ])('for %s %j: after presses on %s, %j are chosen', (_, props, presses, chosen, refusals) => {
    render(<Owner {...props} />, { wrapper: KitProviders });
    for (const text of presses) fireEvent.press(screen.getByText(text));
    const role = 'selectOnlyOne' in props ? 'radio' : 'checkbox';
    const names = screen.queryAllByRole(role, { checked: true }).map((card) => within(card).getByText(/./));
    expect(names.map((name) => name.props.children).join('')).toBe(chosen);
    expect(refuse).toHaveBeenCalledTimes(refusals);
    // Both cases with a limit end at it, so whatever isn't chosen is disabled: 3 - 2 = 1 for 'bc'.
    expect(screen.queryAllByRole(role, { disabled: true })).toHaveLength(
      'maxSelected' in props ? 3 - chosen.length : 0,
    );
  });
});
