import { StyleSheet, View } from 'react-native';
import { REACH, type Shield } from '../../base/tapShield';

/** A wheel, or another thing that is dragged, follows as if nothing lay above it. */
function handDown({ nativeEvent: event }: { nativeEvent: { clientX: number; clientY: number } }) {
  const [, below] = document.elementsFromPoint(event.clientX, event.clientY);
  below?.dispatchEvent(new PointerEvent('pointerdown', event));
}

/** Lies also over the spot where taps are still taken, so that who drives a browser can see when to click. */
export function TapShield({ isChanging, spot }: Shield) {
  if (isChanging) return <View style={StyleSheet.absoluteFill} />;
  return (
    spot && (
      <View onPointerDown={handDown} style={[styles.spot, { left: spot.x - REACH, top: spot.y - REACH }]} />
    )
  );
}

const styles = StyleSheet.create({
  spot: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});
