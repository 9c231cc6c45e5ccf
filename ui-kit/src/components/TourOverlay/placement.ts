import { StatusBar } from 'react-native';
import { pixelToDP } from '../../base';

/** A control, by its place in the window, and what the tour says of it. */
export type TourStepInfo = (
  | { format: 'circle'; x: number; y: number; radius: number }
  | { format: 'rectangle'; x: number; y: number; width: number; height: number }
  | { format?: undefined }
) & {
  /** The space left around the control. */
  margin?: number;
  title: string;
  content: string;
};

export type Hole = { left: number; top: number; width: number; height: number; corner: number };

/** The window begins below the status bar, the overlay at the screen's top. */
export const getStatusBarHeight = () => StatusBar.currentHeight ?? 0;

/** The part of the overlay that the step's control is seen through. */
export function getHole(step: TourStepInfo): Hole | undefined {
  if (!step.format) return undefined;
  const { margin = pixelToDP(8) } = step;
  const [width, height] =
    step.format === 'circle' ? [2 * step.radius, 2 * step.radius] : [step.width, step.height];
  return {
    left: step.x - margin,
    top: getStatusBarHeight() + step.y - margin,
    width: width + 2 * margin,
    height: height + 2 * margin,
    corner: step.format === 'circle' ? step.radius + margin : 8,
  };
}

/** Puts the text on that side of the hole where there is more room. */
export function getTourInfoY(windowHeight: number, hole?: Hole) {
  const [top, bottom] = hole ? [hole.top, hole.top + hole.height] : [0, 0];
  const statusBarHeight = getStatusBarHeight();
  const distance = pixelToDP(16);
  return top + statusBarHeight > windowHeight - bottom
    ? { bottom: statusBarHeight + windowHeight - top + distance }
    : { top: bottom + distance };
}
