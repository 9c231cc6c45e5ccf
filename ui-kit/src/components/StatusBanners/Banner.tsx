/*
 * Draws one banner: a picture, a text, an optional link line and a button to close it. It keeps no
 * state; what a press or a closing leads to is up to the caller's two handlers.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from '../../base';
import { BrevanoPressableOpacity } from '../Buttons/BrevanoPressableOpacity';
import type { BannerContent } from './banners';

const { BackArrowVector, CloseVector } = kitAssets.navigation;

/**
 * The caller hands over a ready `onPress` instead of the content's `action`. Without one the
 * banner can still be closed, but its body does not react to a press.
 */
type BannerProps = Omit<BannerContent, 'type' | 'action'> & { onPress?: () => void; onClose: () => void };

export function Banner({ image, Drawing, iconSize = 0, text, bottomText, onPress, onClose }: BannerProps) {
  const styles = useStyles(bannerStyles);
  const { palette } = useTheme();
  const size = pixelToDP(iconSize);
  // Built apart from the frame so that the same body can stand with or without a pressable around
  // it. The link line has no handler of its own: a press anywhere on the body counts.
  const content = (
    <View style={styles.content}>
      <View style={styles.iconColumn}>
        {image && <Image source={image} resizeMode="contain" style={{ width: size, height: size }} />}
        {Drawing && <Drawing width={size} height={size} color={palette.primaryColor} />}
      </View>
      <View style={styles.texts}>
        <Text style={styles.text}>{text}</Text>
        {bottomText && (
          <View style={styles.link}>
            <Text style={styles.linkText}>{bottomText}</Text>
            <BackArrowVector
              width={pixelToDP(10)}
              height={pixelToDP(12)}
              color={palette.primaryColor}
              style={styles.forward}
            />
          </View>
        )}
      </View>
    </View>
  );
  // The close button is a sibling of the pressable body, not a child, so closing does not also set
  // off `onPress`. It comes last in order to lie on top.
  return (
    <View style={styles.banner}>
      {onPress ? <BrevanoPressableOpacity onPress={onPress}>{content}</BrevanoPressableOpacity> : content}
      <Touchable aria-label="Fechar" hitSlop={12} onPress={onClose} style={styles.close}>
        <CloseVector width={pixelToDP(20)} height={pixelToDP(20)} color={palette.greyTextLabel} />
      </Touchable>
    </View>
  );
}

/**
 * The text ends 16 + 12 = 28 from the right edge, while the close button reaches 6 + 20 = 26
 * inwards, so they do not overlap. The icon column has a fixed width, which lets the texts of
 * several banners line up whatever their icons' size. The back arrow is turned by 180 degrees to
 * point forward.
 */
const bannerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    banner: { marginBottom: pixelToDP(12) },
    content: {
      minHeight: pixelToDP(76),
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: pixelToDP(16),
      paddingVertical: pixelToDP(6),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    iconColumn: { width: pixelToDP(28), alignItems: 'center' },
    texts: { flex: 1, marginLeft: pixelToDP(12), marginRight: pixelToDP(12) },
    text: { ...typography.text3, color: palette.greyTextLabel },
    link: { flexDirection: 'row', alignItems: 'center' },
    linkText: { ...typography.label1, color: palette.primaryColor, textDecorationLine: 'underline' },
    forward: { marginLeft: pixelToDP(4), transform: [{ rotate: '180deg' }] },
    close: { position: 'absolute', top: pixelToDP(6), right: pixelToDP(6) },
  });
