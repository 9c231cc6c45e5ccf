/** What a ride's speedometer can show, under the keys in which a user's choice is stored. */
export const defaultData = [
  { name: 'Batimentos', type: 'bpm' },
  { name: 'Calorias', type: 'calories' },
  { name: 'Distância', type: 'distance' },
  { name: 'Ritmo médio', type: 'average_pace' },
  { name: 'Ganho de elevação', type: 'elevation' },
  { name: 'Velocidade média', type: 'average_speed' },
] as const;

/** A stored choice without what can't be edited here: values that this version doesn't know, and repeated ones. */
export const editableOf = (stored: string[]) =>
  [...new Set(stored)].filter((value) => defaultData.some(({ type }) => type === value));

/** A new value comes last. An average pace that then stands in the right one of the two columns goes before it. */
export function withValue(chosen: string[], added: string) {
  const all = [...chosen, added];
  if (all.indexOf('average_pace') % 2 !== 1) return all;
  const others = all.filter((type) => type !== 'average_pace');
  return [...others.slice(0, -1), 'average_pace', ...others.slice(-1)];
}
