// Made by `npm run pictures`.
import { Path } from 'react-native-svg';
import { Drawing, type VectorDrawing } from 'ui-kit/base';

/**
 * `currentColor` paints with the inherited `color`, not a fixed one. The props come after `field`,
 * so a `field` among them would replace the 24 by 24 one.
 */
export const BackArrowVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M20 11v2H8l5.5 5.5l-1.42 1.42L4.16 12l7.92-7.92L13.5 5.5L8 11z" />
  </Drawing>
);

/**
 * The outline runs from x 8.59 to the tip at 16, and from y 6 to 18.
 */
export const RightArrowVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M8.59 16.58L13.17 12L8.59 7.41L10 6l6 6l-6 6z" />
  </Drawing>
);

/**
 * The cross spans 5 to 19 both ways, centred on 12.
 */
export const CloseVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M19 6.41L17.59 5L12 10.59L6.41 5L5 6.41L10.59 12L5 17.59L6.41 19L12 13.41L17.59 19L19 17.59L13.41 12z"
    />
  </Drawing>
);
