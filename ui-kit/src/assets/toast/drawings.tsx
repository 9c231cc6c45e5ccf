// Made by `npm run pictures`.
import { Path } from 'react-native-svg';
import { Drawing, type VectorDrawing } from '../../base/Drawing';

export const SuccessCheckSvg: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M12 2C6.5 2 2 6.5 2 12s4.5 10 10 10s10-4.5 10-10S17.5 2 12 2m-2 15l-5-5l1.41-1.41L10 14.17l7.59-7.59L19 8z"
    />
  </Drawing>
);

export const SuccessCheckBrevanoSvg: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M12 2C6.5 2 2 6.5 2 12s4.5 10 10 10s10-4.5 10-10S17.5 2 12 2m0 18c-4.41 0-8-3.59-8-8s3.59-8 8-8s8 3.59 8 8s-3.59 8-8 8m4.59-12.42L10 14.17l-2.59-2.58L6 13l4 4l8-8z"
    />
  </Drawing>
);
