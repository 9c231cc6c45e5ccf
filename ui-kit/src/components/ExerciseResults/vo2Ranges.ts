import type { PaletteKey } from '../../base';

export type Vo2Range = {
  /** Both bounds are part of the range; without one it is open on that side. */
  min?: number;
  max?: number;
  color: PaletteKey;
  label: string;
  description: string;
};

export const VO2_RANGES: readonly Vo2Range[] = [
  { max: 27.9, color: 'primaryColor', label: 'Baixo', description: '(Menos de 28 anos)' },
  { min: 28, max: 32, color: 'oxigenation', label: 'Amador', description: '(Entre 28 e 32 anos)' },
  { min: 33, max: 38, color: 'sleep1', label: 'Regular', description: '(Entre 33 e 38 anos)' },
  { min: 39, max: 43, color: 'sleep3', label: 'Média', description: '(Entre 39 e 43 anos)' },
  { min: 44, max: 48, color: 'stressMedium', label: 'Bom', description: '(Entre 44 e 48 anos)' },
  { min: 49, max: 54, color: 'secondaryColor', label: 'Excelente', description: '(Entre 49 e 54 anos)' },
  { min: 54, color: 'heartRate', label: 'Profissional', description: '(Mais de 54 anos)' },
];

/** The first that holds the value; between some of them there is a gap. */
export const vo2RangeOf = (value: number) =>
  VO2_RANGES.find(
    ({ min = Number.NEGATIVE_INFINITY, max = Number.POSITIVE_INFINITY }) => min <= value && value <= max,
  );

/** "<28", "28-32" or ">54". */
export function getItemLabel(range?: Vo2Range) {
  if (!range) return '';
  const { min, max = 0 } = range;
  if (min === undefined) return `<${Math.round(max)}`;
  return max ? `${min}-${max}` : `>${min}`;
}
