import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, type RefreshControlProps, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { pixelToDP, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';
import { followPulls } from './followPulls.web';

const DISC = pixelToDP(40);
/** How far finger or mouse go for a whole pull, in points. */
const WHOLE_PULL = 120;
/** The disc follows at this share of the way, and no further than so many whole pulls. */
const FOLLOWING = 0.6;
const FURTHEST = 1.4;

const SPRINGING_BACK = 200;

/** A browser has no pull of its own: this one is like Android's. A scroll view puts itself into its control. */
export function RefreshControl({ onRefresh, children }: RefreshControlProps) {
  const styles = useStyles(controlStyles);
  const { palette } = useTheme();
  const frame = useRef<View>(null);
  /** 1 is a whole pull. */
  const [pull, setPull] = useState(0);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const list = frame.current instanceof HTMLElement && frame.current.firstElementChild;
    if (!(list instanceof HTMLElement)) return;
    return followPulls(list, {
      onMove: (distance) => setPull(Math.min(distance / WHOLE_PULL, FURTHEST)),
      onRelease(distance) {
        setPull(0);
        if (distance >= WHOLE_PULL) refresh();
      },
    });
  }, []);

  return (
    <View ref={frame} style={styles.frame}>
      {children}
      <Animated.View
        aria-hidden
        style={[
          styles.disc,
          {
            transitionProperty: ['transform', 'opacity'],
            transitionDuration: pull === 0 ? SPRINGING_BACK : 0,
            opacity: pull === 0 ? 0 : 1,
            transform: [
              { translateY: pull * WHOLE_PULL * FOLLOWING },
              { rotate: `${180 * Math.min(pull, 1)}deg` },
            ],
          },
        ]}
      >
        <Image
          source={navigation.downArrow}
          tintColor={pull >= 1 ? palette.primaryColor : palette.greyTextLabel}
          style={styles.arrow}
        />
      </Animated.View>
    </View>
  );
}

const controlStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    frame: { flex: 1, overflow: 'hidden' },
    disc: {
      position: 'absolute',
      top: -DISC,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: DISC,
      height: DISC,
      borderRadius: DISC,
      backgroundColor: palette.surface1,
      boxShadow: '0 0 6px #00000066',
      pointerEvents: 'none',
    },
    arrow: { width: pixelToDP(24), height: pixelToDP(24) },
  });
