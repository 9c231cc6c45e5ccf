// Made by `npm run pictures`.
import { Path } from 'react-native-svg';
import { Drawing, type VectorDrawing } from '../../base/Drawing';

export const StarVector: VectorDrawing = (props) => (
  <Drawing field={[24, 24]} {...props}>
    <Path
      fill="currentColor"
      d="M12 17.27L18.18 21l-1.64-7.03L22 9.24l-7.19-.62L12 2L9.19 8.62L2 9.24l5.45 4.73L5.82 21z"
    />
  </Drawing>
);
