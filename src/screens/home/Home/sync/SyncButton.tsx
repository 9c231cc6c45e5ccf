import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';

/** In place of the pull, for keyboards and screen readers. It is seen only while it has the focus. */
export function SyncButton(props: { disabled: boolean; onPress: () => void }) {
  const styles = useStyles(buttonStyles);
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <Touchable
      {...props}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.place, hasFocus && !props.disabled ? styles.seen : styles.unseen]}
    >
      <Text style={styles.text}>Sincronizar</Text>
    </Touchable>
  );
}

const buttonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    place: { position: 'absolute', alignSelf: 'center', zIndex: 2 },
    // Screen readers pass over what has no size, or is transparent.
    unseen: { width: 1, height: 1, overflow: 'hidden' },
    seen: {
      // In the free middle of the header.
      top: -pixelToDP(46),
      paddingHorizontal: pixelToDP(16),
      paddingVertical: pixelToDP(4),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    text: typography.h5,
  });
