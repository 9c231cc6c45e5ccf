/*
 * Draws the card with the user's picture, name, gender, age, height and weight, and a pencil that
 * leads to editing them. The values come in as props and are turned into Portuguese texts here,
 * then laid out by `Detail` in two rows of two. Missing height or weight leaves a placeholder,
 * whereas a missing gender or age leaves its cell empty.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { Avatar, ClickableIcon } from '@/components';
import { ageOf, type LoggedUser } from '@/core/loggedUser';

/**
 * Any of these may be missing, so each use below has to cope with undefined.
 */
type HeaderUserInfoProps = Partial<
  Pick<LoggedUser, 'birthday' | 'gender' | 'height' | 'name' | 'profilePicture' | 'weight'>
>;

/**
 * Stands in for the number only: the unit is still added, which gives '_ _m' and '_ _kg'.
 */
const UNKNOWN = '_ _';

/** The user's card. */
export function HeaderUserInfo({
  birthday,
  gender,
  height,
  name,
  profilePicture,
  weight,
}: HeaderUserInfoProps) {
  const styles = useStyles(userInfoStyles);
  const { palette } = useTheme();
  const navigation = useNavigation();
  // Zero stands for an unknown age and is not shown, so a child under one year gets no age either.
  const age = ageOf(birthday) ?? 0;
  // Centimetres become metres with two decimals and a comma: 180 gives 1.8, then '1.80', then
  // '1,80'. A height of null or 0 counts as unknown.
  const metres = height ? (height / 100).toFixed(2).replace('.', ',') : UNKNOWN;

  return (
    <View style={styles.card}>
      <Avatar size={pixelToDP(84)} withBorder imageUrl={profilePicture} name={name} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <View style={styles.row}>
        <Detail text={gender} />
        <Detail text={age > 0 ? `${age} anos` : undefined} />
      </View>
      <View style={styles.row}>
        <Detail icon={general.height} text={`${metres}m`} />
        <Detail icon={general.weight} text={`${weight || UNKNOWN}kg`} />
      </View>
      <ClickableIcon
        aria-label="Editar perfil"
        onPress={() => navigation.navigate('ProfileStack', { screen: 'EditProfile' })}
        style={styles.pencil}
      >
        <general.EditSquareVector
          width={pixelToDP(16)}
          height={pixelToDP(16)}
          color={palette.fontIconColor}
        />
      </ClickableIcon>
    </View>
  );
}

type DetailProps = { icon?: ImageSourcePropType; text?: string };

/** Without a text it keeps its column, but takes no height. */
function Detail({ icon, text }: DetailProps) {
  const styles = useStyles(userInfoStyles);
  // The outer View is rendered even without icon and text, because its `flex: 1` is what keeps the
  // other detail in its own half of the row.
  return (
    <View style={styles.cell}>
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      {text && <Text style={styles.detail}>{text}</Text>}
    </View>
  );
}

/**
 * The pencil is positioned absolutely, so it sits in the card's corner without pushing the centred
 * content aside; its padding counts towards its size.
 */
const userInfoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    name: { ...typography.h3, marginVertical: pixelToDP(8) },
    row: { alignSelf: 'stretch', flexDirection: 'row', marginHorizontal: pixelToDP(32) },
    cell: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: pixelToDP(4) },
    detail: { ...typography.text3, color: palette.greyTextLabel },
    icon: { width: pixelToDP(20), height: pixelToDP(20) },
    pencil: { position: 'absolute', top: 0, right: 0, padding: pixelToDP(12) },
  });
