import { Fragment } from 'react';
import { Text, type TypographyKey, useTheme } from '../../base';
import { separateMinutesIntoHourMinutes } from '../../base/dates';

type Amount = { value?: number | string; unit?: string };

/** A value with its unit, or several in a row. */
export type Figure = Amount | readonly Amount[];

/** 425 as "7 h 05 min". */
export function hoursAndMinutes(totalMinutes?: number): Figure {
  const { hours, formattedMinutes } = separateMinutesIntoHourMinutes(totalMinutes || 0);
  return [
    { value: hours, unit: 'h' },
    { value: formattedMinutes, unit: 'min' },
  ];
}

/** A figure as read out: "7 h 05 min". */
export const figureAsText = (figure: Figure) =>
  [figure]
    .flat()
    .flatMap(({ value, unit }) => [value, unit])
    .filter((part) => part !== undefined)
    .join(' ');

type FigureTextProps = { figure: Figure; size?: TypographyKey; unitSize?: TypographyKey };

/** Bold values and grey units as one text: they stand on one line, and are read out together. */
export function FigureText({ figure, size = 'h3', unitSize = 'label1' }: FigureTextProps) {
  const { palette, typography } = useTheme();
  // On a phone the line height of a piece would be that of the whole line.
  const { fontFamily, fontSize } = typography[unitSize];
  const unitStyle = { fontFamily, fontSize, color: palette.greyTextLabel };
  return (
    <Text style={typography[size]}>
      {[figure].flat().map(({ value, unit }, index) => (
        <Fragment key={unit ?? index}>
          {index > 0 && ' '}
          {Number.isNaN(value) ? undefined : value}
          {unit && ' '}
          {unit && <Text style={unitStyle}>{unit}</Text>}
        </Fragment>
      ))}
    </Text>
  );
}
