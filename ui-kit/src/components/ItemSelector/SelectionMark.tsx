/*
 * Draws a radio or checkbox mark as SVG from two inputs, keeping no state and handling no press.
 * The checked flag picks the palette colour given to the drawing, and the shapes take it up
 * through currentColor.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing, pixelToDP, useTheme } from '../../base';

/**
 * The shapes' coordinates are written for a field of 22: the circle's outer edge is 9 + 1 = 10
 * from the centre at 11, so it spans 1 to 21. Changing this number alone would move them off
 * centre.
 */
const SIZE = 22;

type SelectionMarkProps = { checked: boolean; shape: 'radio' | 'checkbox' };

/** The mark of an entry that is pressed as a whole. */
export function SelectionMark({ checked, shape }: SelectionMarkProps) {
  const { palette } = useTheme();
  return (
    <Drawing
      field={[SIZE, SIZE]}
      width={pixelToDP(SIZE)}
      height={pixelToDP(SIZE)}
      color={palette[checked ? 'primaryColor' : 'greyTextLabel']}
    >
      {shape === 'radio' ? (
        <>
          <Circle cx={11} cy={11} r={9} fill="none" stroke="currentColor" strokeWidth={2} />
          {checked && <Circle cx={11} cy={11} r={5} fill="currentColor" />}
        </>
      ) : (
        <>
          <Rect
            x={2}
            y={2}
            width={18}
            height={18}
            rx={4}
            fill={checked ? 'currentColor' : 'none'}
            stroke="currentColor"
            strokeWidth={2}
          />
          {checked && (
            <Path
              d="M6.5 11.5l3 3l6-6.5"
              fill="none"
              stroke={palette.fontIconBackgroundColor}
              strokeWidth={2}
            />
          )}
        </>
      )}
    </Drawing>
  );
}
