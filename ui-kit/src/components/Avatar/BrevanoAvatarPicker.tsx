/*
 * Lays a round button over an avatar's lower right corner. The picker's own properties go to the
 * button, and the rest are handed on to `BrevanoAvatar`, which draws the circle. No picture is
 * chosen here: a press only calls `onPress`, and the caller passes the new `imageUrl`.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Touchable, useTheme } from '../../base';
import { BrevanoAvatar, type BrevanoAvatarProps } from './BrevanoAvatar';

type BrevanoAvatarPickerProps = BrevanoAvatarProps & {
  onPress?: () => void;
  /**
   * Takes the place of the camera. It is drawn in a fixed box, which `buttonSize` doesn't change.
   */
  editImageSource?: ImageSourcePropType;
  /** The button's diameter, in points of the screen. */
  buttonSize?: number;
};

/** An avatar with a button to change its picture. */
export function BrevanoAvatarPicker({
  onPress,
  editImageSource = kitAssets.general.cameraWhite,
  buttonSize = pixelToDP(32),
  ...avatar
}: BrevanoAvatarPickerProps) {
  const { palette } = useTheme();
  return (
    <View testID="brevano-avatar-picker" style={styles.block}>
      <BrevanoAvatar {...avatar} />
      <Touchable
        testID="brevano-avatar-picker-button"
        aria-label="Alterar foto"
        onPress={onPress}
        hitSlop={8}
        style={[
          styles.button,
          { width: buttonSize, height: buttonSize, borderRadius: buttonSize },
          { backgroundColor: palette.primaryColor },
        ]}
      >
        <Image source={editImageSource} resizeMode="contain" style={styles.buttonImage} />
      </Touchable>
    </View>
  );
}

/**
 * `block` must not stretch across its parent: the button hangs on its right edge, which has to be
 * the avatar's.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'flex-start' },
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonImage: { width: pixelToDP(20), height: pixelToDP(20) },
});
