/*
 * Takes the drawing out of its props and renders it with all the other props passed on unchanged.
 */
import type { SvgProps } from 'react-native-svg';
import type { VectorDrawing } from '../../base';

type BrevanoSvgContainerProps = SvgProps & { SvgComponent: VectorDrawing };

/** Draws whichever drawing it is handed. */
export const BrevanoSvgContainer = ({ SvgComponent, ...props }: BrevanoSvgContainerProps) => (
  <SvgComponent {...props} />
);
