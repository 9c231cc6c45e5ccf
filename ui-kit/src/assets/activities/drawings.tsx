// Made by `npm run pictures`.
import { G, Path } from 'react-native-svg';
import { Drawing, type VectorDrawing } from '../../base/Drawing';

export const ArrowVector: VectorDrawing = (props) => (
  <Drawing field={[10, 10]} {...props}>
    <G transform="translate(5 5) translate(-12 -12.5) scale(1)">
      <Path fill="currentColor" d="m7 10l5 5l5-5z" />
    </G>
  </Drawing>
);
