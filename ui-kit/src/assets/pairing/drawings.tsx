// Made by `npm run pictures`.
import { G, Path, Rect } from 'react-native-svg';
import { Drawing, type VectorDrawing } from '../../base/Drawing';

export const pairingConnected: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} ink="#FFFFFF" {...props}>
    <G transform="translate(12 12) translate(-11.618 -11.618) scale(0.968)">
      <Rect
        x="3.2"
        y="4"
        width="17.6"
        height="16"
        rx="4.5"
        fill="none"
        stroke="currentColor"
        strokeWidth="2"
      />
      <Path d="M7 2.6l0.6-2.6h8.8l0.6 2.6zM7 21.4l0.6 2.6h8.8l0.6-2.6z" fill="currentColor" />
      <G transform="translate(12 12) translate(-6.88 -7.104) scale(0.562)">
        <Path fill="currentColor" d="m9 20.42l-6.21-6.21l2.83-2.83L9 14.77l9.88-9.89l2.83 2.83z" />
      </G>
    </G>
  </Drawing>
);

export const pairingConnecting: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} ink="#FFFFFF" {...props}>
    <G transform="translate(12 12) translate(-11.618 -11.618) scale(0.968)">
      <Rect
        x="3.2"
        y="4"
        width="17.6"
        height="16"
        rx="4.5"
        fill="none"
        stroke="currentColor"
        strokeWidth="2"
      />
      <Path d="M7 2.6l0.6-2.6h8.8l0.6 2.6zM7 21.4l0.6 2.6h8.8l0.6-2.6z" fill="currentColor" />
      <G transform="translate(12 12) translate(-8.25 -8.25) scale(0.688)">
        <Path
          fill="currentColor"
          d="M16 12a2 2 0 0 1 2-2a2 2 0 0 1 2 2a2 2 0 0 1-2 2a2 2 0 0 1-2-2m-6 0a2 2 0 0 1 2-2a2 2 0 0 1 2 2a2 2 0 0 1-2 2a2 2 0 0 1-2-2m-6 0a2 2 0 0 1 2-2a2 2 0 0 1 2 2a2 2 0 0 1-2 2a2 2 0 0 1-2-2"
        />
      </G>
    </G>
  </Drawing>
);

export const pairingDisconnected: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} ink="#FFFFFF" {...props}>
    <G transform="translate(12 12) translate(-11.618 -11.618) scale(0.968)">
      <Rect
        x="3.2"
        y="4"
        width="17.6"
        height="16"
        rx="4.5"
        fill="none"
        stroke="currentColor"
        strokeWidth="2"
      />
      <Path d="M7 2.6l0.6-2.6h8.8l0.6 2.6zM7 21.4l0.6 2.6h8.8l0.6-2.6z" fill="currentColor" />
      <G transform="translate(12 12) translate(-7.292 -7.292) scale(0.608)">
        <Path
          fill="currentColor"
          d="M20 6.91L17.09 4L12 9.09L6.91 4L4 6.91L9.09 12L4 17.09L6.91 20L12 14.91L17.09 20L20 17.09L14.91 12z"
        />
      </G>
    </G>
  </Drawing>
);

export const pairingBluetoothOff: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} ink="#FFFFFF" {...props}>
    <G transform="translate(12 12) translate(-14.056 -14.056) scale(1.171)">
      <Path
        fill="currentColor"
        d="m13 5.83l1.88 1.88l-1.6 1.6l1.41 1.41l3.02-3.02L12 2h-1v5.03l2 2M5.41 4L4 5.41L10.59 12L5 17.59L6.41 19L11 14.41V22h1l4.29-4.29l2.3 2.29L20 18.59m-7-.42v-3.76l1.88 1.88"
      />
    </G>
  </Drawing>
);
