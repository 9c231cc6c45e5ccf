/*
 * Turns the word for a clock position into a Portuguese label and the flex alignment that moves
 * the clock there.
 */
import type { ViewStyle } from 'react-native';

interface ClockPlace {
  name: string;
  style: Pick<ViewStyle, 'justifyContent' | 'alignItems'>;
}

/**
 * Counts on a column, React Native's default direction: `justifyContent` then moves the clock up
 * or down and `alignItems` sideways.
 */
const place = (
  name: string,
  justifyContent: ViewStyle['justifyContent'],
  alignItems: ViewStyle['alignItems'],
): ClockPlace => ({ name, style: { justifyContent, alignItems } });

/**
 * Stands outside the table because it is the fallback too: 'bottom-right' has no entry and gets
 * here by `??`, as an unknown word does.
 */
const BOTTOM_RIGHT = place('Embaixo, à direita', 'flex-end', 'flex-end');

const PLACES: Partial<Record<string, ClockPlace>> = {
  'top-left': place('Em cima, à esquerda', 'flex-start', 'flex-start'),
  'top-right': place('Em cima, à direita', 'flex-start', 'flex-end'),
  'bottom-left': place('Embaixo, à esquerda', 'flex-end', 'flex-start'),
  top: place('Em cima', 'flex-start', 'center'),
  center: place('No centro', 'center', 'center'),
  bottom: place('Embaixo', 'flex-end', 'center'),
};

/** The place of a photo face's clock, by the word that the backend keeps for it. */
export const clockPlaceOf = (timePosition: string) => PLACES[timePosition] ?? BOTTOM_RIGHT;
