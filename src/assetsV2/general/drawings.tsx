// Made by `npm run pictures`.
import { Circle, G, Path } from 'react-native-svg';
import { Drawing, type VectorDrawing } from 'ui-kit/base';

/**
 * The box runs anticlockwise and its three bars clockwise. Under SVG's default fill rule opposite
 * directions cancel out, so the bars are holes; one drawn the other way round would vanish into
 * the box. The drawings below cut their holes likewise.
 */
export const BoxVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M19 3H5c-1.1 0-2 .9-2 2v14c0 1.1.9 2 2 2h14c1.1 0 2-.9 2-2V5c0-1.1-.9-2-2-2M9 17H7v-7h2zm4 0h-2V7h2zm4 0h-2v-4h2z"
    />
  </Drawing>
);

/**
 * A circle of radius 8 cut out of one of radius 10 leaves a ring 2 wide; the dot and the hook of
 * the question mark are filled within it.
 */
export const HelpVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M11 18h2v-2h-2zm1-16A10 10 0 0 0 2 12a10 10 0 0 0 10 10a10 10 0 0 0 10-10A10 10 0 0 0 12 2m0 18c-4.41 0-8-3.59-8-8s3.59-8 8-8s8 3.59 8 8s-3.59 8-8 8m0-14a4 4 0 0 0-4 4h2a2 2 0 0 1 2-2a2 2 0 0 1 2 2c0 2-3 1.75-3 5h2c0-2.25 3-2.5 3-5a4 4 0 0 0-4-4"
    />
  </Drawing>
);

/**
 * Transforms apply from right to left: the path is scaled by 0.467, then moved. Its point (12, 12)
 * becomes (5.604, 5.604) and ends near (4.5, 5), the middle of the 9 by 10 field.
 */
export const StepsVector: VectorDrawing = (props) => (
  <Drawing field={[9, 10]} {...props}>
    <G transform="translate(4.5 5) translate(-5.606 -5.601) scale(0.467)">
      <Path
        fill="currentColor"
        d="M10.74 11.72c.47 1.23.42 2.51-.99 3.02c-2.9 1.07-3.55-1.74-3.59-1.88zm-5.03-.81l4.32-1.07c-.19-1.05.1-2.1.1-3.34c0-1.68-1.33-4.97-3.45-4.44c-2.42.6-2.77 3.29-2.68 4.59c.12 1.3 1.64 4.08 1.71 4.26m12.14 8.94c-.03.15-.69 2.95-3.59 1.89c-1.4-.52-1.46-1.8-.99-3.03zm2.15-6.2c.1-1.3-.24-4-2.67-4.6c-2.11-.55-3.44 2.76-3.44 4.45c0 1.23.28 2.28.11 3.33l4.3 1.07c.08-.18 1.59-2.96 1.7-4.25"
      />
    </G>
  </Drawing>
);

/**
 * The first three pieces are holes, each 1.5 inside one of the three bars that follow, so all the
 * bars are hollow.
 */
export const GpsNoneVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M19.5 5.5v13h-2v-13zm-7 5v8h-2v-8zm-7 5v3h-2v-3zM21 4h-5v16h5zm-7 5H9v11h5zm-7 5H2v6h5z"
    />
  </Drawing>
);

/**
 * Without the hole for the shortest bar, which is thus filled; the other two stay hollow.
 */
export const GpsWeakVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M19.5 5.5v13h-2v-13zm-7 5v8h-2v-8zM21 4h-5v16h5zm-7 5H9v11h5zm-7 5H2v6h5z" />
  </Drawing>
);

/**
 * Only the tallest bar keeps its hole.
 */
export const GpsMediumVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M19.5 5.5v13h-2v-13zM21 4h-5v16h5zm-7 5H9v11h5zm-7 5H2v6h5z" />
  </Drawing>
);

/**
 * No holes: the same three bars, all filled.
 */
export const GpsStrongVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M21 4h-5v16h5zm-7 5H9v11h5zm-7 5H2v6h5z" />
  </Drawing>
);

/**
 * One outline runs round three discs and the links between them. The discs on the left and at the
 * top have a radius of 3, the one at the bottom 2.92.
 */
export const ShareVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M18 16.08c-.76 0-1.44.3-1.96.77L8.91 12.7c.05-.23.09-.46.09-.7s-.04-.47-.09-.7l7.05-4.11c.54.5 1.25.81 2.04.81a3 3 0 0 0 3-3a3 3 0 0 0-3-3a3 3 0 0 0-3 3c0 .24.04.47.09.7L8.04 9.81C7.5 9.31 6.79 9 6 9a3 3 0 0 0-3 3a3 3 0 0 0 3 3c.79 0 1.5-.31 2.04-.81l7.12 4.15c-.05.21-.08.43-.08.66c0 1.61 1.31 2.91 2.92 2.91s2.92-1.3 2.92-2.91A2.92 2.92 0 0 0 18 16.08"
    />
  </Drawing>
);

/**
 * The frame is a single outline, open at the upper right, where the pencil lies. A gap 1 wide
 * parts the pencil's head from its body.
 */
export const EditSquareVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M5 3c-1.11 0-2 .89-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-7h-2v7H5V5h7V3zm12.78 1a.7.7 0 0 0-.48.2l-1.22 1.21l2.5 2.5L19.8 6.7c.26-.26.26-.7 0-.95L18.25 4.2c-.13-.13-.3-.2-.47-.2m-2.41 2.12L8 13.5V16h2.5l7.37-7.38z"
    />
  </Drawing>
);

/**
 * The dot is left without a `z` on purpose of position: the next move counts from (11, 7) and
 * reaches (12, 20), the bottom of the inner circle. Closing the dot would start it from (11, 9)
 * and shift the ring.
 */
export const InfoVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M11 9h2V7h-2m1 13c-4.41 0-8-3.59-8-8s3.59-8 8-8s8 3.59 8 8s-3.59 8-8 8m0-18A10 10 0 0 0 2 12a10 10 0 0 0 10 10a10 10 0 0 0 10-10A10 10 0 0 0 12 2m-1 15h2v-6h-2z"
    />
  </Drawing>
);

/**
 * The bolt is a hole in the battery. Its outline stays open, and filling joins its end at (15,
 * 12.5) to its start at (11, 20).
 */
export const BatteryChargingVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M16.67 4H15V2H9v2H7.33A1.33 1.33 0 0 0 6 5.33v15.33C6 21.4 6.6 22 7.33 22h9.33c.74 0 1.34-.6 1.34-1.33V5.33C18 4.6 17.4 4 16.67 4M11 20v-5.5H9L13 7v5.5h2"
    />
  </Drawing>
);

/**
 * The first piece is the empty part, a hole from y = 6 down to 18; the rest of the case is filled.
 * It has no `z`, since the move after it counts from (16, 6) to reach the case at (16.67, 4).
 */
export const Battery0_10Vector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M16 18H8V6h8m.67-2H15V2H9v2H7.33A1.33 1.33 0 0 0 6 5.33v15.34C6 21.4 6.6 22 7.33 22h9.34A1.33 1.33 0 0 0 18 20.67V5.33C18 4.6 17.4 4 16.67 4"
    />
  </Drawing>
);

/**
 * The hole ends at 17, one unit higher than in the drawing before, so the filled part is taller.
 */
export const Battery11_25Vector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M16 17H8V6h8m.67-2H15V2H9v2H7.33A1.33 1.33 0 0 0 6 5.33v15.34C6 21.4 6.6 22 7.33 22h9.34A1.33 1.33 0 0 0 18 20.67V5.33C18 4.6 17.4 4 16.67 4"
    />
  </Drawing>
);

/**
 * Here the hole ends at 13, halfway between 6 and 20, where a bottom wall as thick as the sides
 * would begin.
 */
export const Battery26_50Vector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M16 13H8V6h8m.67-2H15V2H9v2H7.33A1.33 1.33 0 0 0 6 5.33v15.34C6 21.4 6.6 22 7.33 22h9.34A1.33 1.33 0 0 0 18 20.67V5.33C18 4.6 17.4 4 16.67 4"
    />
  </Drawing>
);

/**
 * The hole is down to 4 units, from 6 to 10.
 */
export const Battery51_75Vector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M16 10H8V6h8m.67-2H15V2H9v2H7.33A1.33 1.33 0 0 0 6 5.33v15.34C6 21.4 6.6 22 7.33 22h9.34A1.33 1.33 0 0 0 18 20.67V5.33C18 4.6 17.4 4 16.67 4"
    />
  </Drawing>
);

/**
 * The case alone, without a hole.
 */
export const Battery76_100Vector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M16.67 4H15V2H9v2H7.33A1.33 1.33 0 0 0 6 5.33v15.34C6 21.4 6.6 22 7.33 22h9.34A1.33 1.33 0 0 0 18 20.67V5.33C18 4.6 17.4 4 16.67 4"
    />
  </Drawing>
);

/**
 * The case is a ring between radius 6 and about 8; the strap fills the whole height of the field,
 * from 0 to 24.
 */
export const DeviceVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M6 12a6 6 0 0 1 6-6a6 6 0 0 1 6 6a6 6 0 0 1-6 6a6 6 0 0 1-6-6m14 0a7.94 7.94 0 0 0-3.05-6.27L16 0H8l-.95 5.73A7.94 7.94 0 0 0 4 12c0 2.54 1.19 4.81 3.05 6.27L8 24h8l.95-5.73A7.96 7.96 0 0 0 20 12"
    />
  </Drawing>
);

/**
 * A single outline of straight lines. Its two long edges, from (17, 15.57) to (8.43, 7) and from
 * (7, 8.43) to (15.57, 17), make a bar about 2 wide.
 */
export const ExercisesVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M20.57 14.86L22 13.43L20.57 12L17 15.57L8.43 7L12 3.43L10.57 2L9.14 3.43L7.71 2L5.57 4.14L4.14 2.71L2.71 4.14l1.43 1.43L2 7.71l1.43 1.43L2 10.57L3.43 12L7 8.43L15.57 17L12 20.57L13.43 22l1.43-1.43L16.29 22l2.14-2.14l1.43 1.43l1.43-1.43l-1.43-1.43L22 16.29z"
    />
  </Drawing>
);

/**
 * The door is a notch in the outline, 4 wide and 6 high, and so needs no hole.
 */
export const HomeVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M10 20v-6h4v6h5v-8h3L12 3L2 12h3v8z" />
  </Drawing>
);

/**
 * Drawn with strokes: the group turns filling off and gives the colour to the lines. A line
 * reaches 2.2 beyond its path, so the circle of radius 9.8 takes up 12 on each side of its centre.
 * The hands inside it set a thinner width of their own.
 */
export const OrvalenLogoVector: VectorDrawing = (props) => (
  <Drawing field={[139, 28]} {...props}>
    <G fill="none" stroke="currentColor" strokeWidth="4.4" strokeLinecap="round" strokeLinejoin="round">
      <Circle cx="13.5" cy="14" r="9.8" />
      <Path d="M13.5 9.2V14L16.6 15.8" strokeWidth="2.4" />
      <Path d="M31.5 24V4.2H38a6 6 0 0 1 0 12H31.5M39 16.5L44.5 24" />
      <Path d="M50.5 4L58 23.5L65.5 4" />
      <Path d="M69 24L76.5 4.5L84 24" />
      <Path d="M91.5 4.2V23.8H100" />
      <Path d="M116 4.2H106.5V23.8H116M106.5 14H114.5" />
      <Path d="M123.5 24V4.5L135.5 23.5V4" />
    </G>
  </Drawing>
);

/**
 * Mirrored about y = 12: the shaft lies between 11 and 13, and the tip is at x = 4.16.
 */
export const arrowLeft: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path fill="currentColor" d="M20 11v2H8l5.5 5.5l-1.42 1.42L4.16 12l7.92-7.92L13.5 5.5L8 11z" />
  </Drawing>
);
