/*
 * Shows the avatar and its picker side by side in their variants: with a name, with nothing and
 * with a picture, and some with a border. The picture is embedded as data, so the page needs no
 * network for it. The pickers get no onPress here, so they only show their looks.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, useTheme } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoAvatar } from './BrevanoAvatar';
import { BrevanoAvatarPicker } from './BrevanoAvatarPicker';

/** Four pixels, which make a picture once they are blown up. */
const PHOTO =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVQI12OI6tl3oiKAwSbP7cOJaQArfgZz6QB0gAAAAABJRU5ErkJggg==';

export default function AvatarGallery() {
  // Needed for borderColor, which is given a colour value here, whereas the picker's
  // backgroundColor is given the name of a palette colour.
  const { palette } = useTheme();
  return (
    <>
      <Example name="BrevanoAvatar: letter, nobody, picture, with a border">
        <View style={styles.row}>
          <BrevanoAvatar name="Ana Souza" />
          <BrevanoAvatar />
          <BrevanoAvatar imageUrl={PHOTO} />
          <BrevanoAvatar name="Élcio" withBorder borderColor={palette.primaryColor} size={pixelToDP(84)} />
        </View>
      </Example>
      <Example name="BrevanoAvatarPicker: letter, nobody, picture">
        <View style={styles.row}>
          <BrevanoAvatarPicker name="Ana" size={pixelToDP(104)} withBorder backgroundColor="primaryColor" />
          <BrevanoAvatarPicker size={pixelToDP(104)} withBorder borderColor={palette.primaryColor} />
          <BrevanoAvatarPicker imageUrl={PHOTO} size={pixelToDP(84)} withBorder />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(12) },
});
