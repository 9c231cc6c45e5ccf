import { useState } from 'react';
import { type ColorValue, Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, type PaletteKey, pixelToDP, Text, useBrevanoAppContext, useTheme } from '../../base';

const BACKGROUNDS = ['primaryColor', 'secondaryColor', 'tertiaryColor', 'sleep1'] as const;

type AvatarContentProps = {
  imageUrl?: string;
  name?: string;
  /** The circle's diameter, in points of the screen. */
  size?: number;
};

export type BrevanoAvatarProps = AvatarContentProps & {
  withBorder?: boolean;
  /** A colour itself, not a key of the palette. */
  borderColor?: ColorValue;
  /** Without it, the avatar picks a colour of its own. */
  backgroundColor?: PaletteKey;
};

/** The user in a circle. */
export function BrevanoAvatar({
  withBorder = false,
  borderColor = 'white',
  backgroundColor,
  ...content
}: BrevanoAvatarProps) {
  const { palette } = useTheme();
  const [chance] = useState(Math.random);
  const anyBackground = BACKGROUNDS[Math.floor(chance * BACKGROUNDS.length)] ?? 'primaryColor';
  const diameter = content.size ?? pixelToDP(58);
  return (
    <View
      testID="brevano-avatar"
      style={[
        styles.circle,
        { width: diameter, height: diameter, borderRadius: diameter },
        { backgroundColor: palette[backgroundColor ?? anyBackground] },
        withBorder && { borderWidth: 3, borderColor },
      ]}
    >
      <AvatarContent {...content} />
    </View>
  );
}

/** The user's picture, else the first letter of the name, else just somebody. */
function AvatarContent({ imageUrl, name = '', size }: AvatarContentProps) {
  const { palette, typography } = useTheme();
  const isQuenda = useBrevanoAppContext() === APP.QUENDA;
  if (imageUrl) {
    const diameter = size ?? pixelToDP(58);
    return (
      <Image
        testID="brevano-avatar-profile-image"
        // What lies at an address never changes: another picture gets another one.
        source={{ uri: imageUrl, cache: 'force-cache' }}
        style={{ width: diameter, height: diameter }}
      />
    );
  }
  const [letter] = name.trim();
  if (letter)
    return (
      <Text style={[typography.h1, styles.letter, isQuenda && { color: palette.fontIconBackgroundColor }]}>
        {letter}
      </Text>
    );
  const side = size ? Math.round(size * 0.54) : pixelToDP(31.32);
  return (
    <Image source={kitAssets.general.userEmpty} resizeMode="contain" style={{ width: side, height: side }} />
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  letter: { marginTop: pixelToDP(3) },
});
