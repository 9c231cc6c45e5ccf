/*
 * Draws the touchable greeting of the profile panel: a round picture beside "Aloha" with the first
 * name and a link line. Name and picture are followed separately in the user store. The whole
 * block is one button, and its label repeats the greeting and says where it leads.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { navigation as arrows } from '@/assetsV2/navigation';
import { Avatar } from '@/components';
import { useUserContext } from '@/container';

/** The user's picture and first name, which lead to his profile. */
export function Greeting() {
  const styles = useStyles(greetingStyles);
  const { palette } = useTheme();
  const navigation = useNavigation();
  // A user without a name gets the empty string, on which trim and split still work.
  const name = useUserContext(({ data }) => data.loggedUser.name) ?? '';
  const picture = useUserContext(({ data }) => data.loggedUser.profilePicture);
  // Trimmed first, or a leading space would make the first piece empty: " Ana Maria " gives "Ana".
  // The avatar gets the name uncut.
  const [firstName] = name.trim().split(' ');

  return (
    <Touchable
      aria-label={`Aloha, ${firstName}! Ver perfil`}
      onPress={() => navigation.navigate('HomeStack', { screen: 'Profile' })}
      style={styles.greeting}
    >
      <View style={styles.circle}>
        <Avatar imageUrl={picture} name={name} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.aloha}>
          Aloha, <Text style={styles.name}>{firstName}!</Text>
        </Text>
        <View style={styles.link}>
          <Text style={styles.linkText}>Ver perfil</Text>
          <Image
            source={arrows.forwardArrow}
            tintColor={palette.fontIconBackgroundColor}
            style={styles.arrow}
          />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The colour is renamed to color so that the styles can take it in short form. In aloha the font
 * family stands after the spread of h3 and so replaces the one h3 may bring, while name keeps h3
 * as it is; that sets the two parts of the line apart. The flex of texts holds the line to the
 * width left by the circle, where it is cut after one line.
 */
const greetingStyles = ({ palette: { fontIconBackgroundColor: color }, typography }: Theme) =>
  StyleSheet.create({
    greeting: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: pixelToDP(16) },
    circle: {
      width: pixelToDP(64),
      height: pixelToDP(64),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(32),
      backgroundColor: color,
    },
    texts: { flex: 1 },
    aloha: { ...typography.h3, color, fontFamily: typography.fontFamily },
    name: { ...typography.h3, color },
    link: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(4) },
    linkText: { ...typography.text2, color, textDecorationLine: 'underline' },
    arrow: { width: pixelToDP(18), height: pixelToDP(18) },
  });
