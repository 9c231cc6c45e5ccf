/*
 * Draws a shimmering square whose corner radius is half its side, so a diameter of 40 gives a
 * circle.
 */
import { pixelToDP } from '../../base';
import { Shimmer } from './Shimmer';

/** Stands where something round is still loading. */
export function BrevanoSimpleCircleSkeleton({ diameter }: { diameter: number }) {
  const size = pixelToDP(diameter);
  return (
    <Shimmer
      testID="brevano-simple-circle-skeleton"
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
}
