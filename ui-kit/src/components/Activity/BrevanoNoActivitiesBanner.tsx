/*
 * Shows an icon in a circle beside one sentence, within the kit's card frame. The sentence depends
 * on whether the period on show is the current one: it invites the user to exercise, or states
 * that no exercise was done. Both sentences and the icon have defaults that a caller can replace.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { CardFrame, ORVALEN_ONLY } from '../../health/cards/CardFrame';

type BrevanoNoActivitiesBannerProps = {
  /**
   * When it is left out, the text for a past period is shown.
   */
  isCurrentPeriod?: boolean;
  /**
   * The default stands in only for undefined: an empty string is kept and leaves the banner
   * without text.
   */
  labelCurrentPeriod?: string;
  labelPreviousPeriod?: string;
  iconSource?: ImageSourcePropType;
};

/** Stands in place of a list that has no exercise. */
export function BrevanoNoActivitiesBanner({
  isCurrentPeriod,
  labelCurrentPeriod = 'Faça um exercício para que ele apareça aqui.',
  labelPreviousPeriod = 'Nenhum exercício foi realizado nesse período.',
  iconSource,
}: BrevanoNoActivitiesBannerProps) {
  const styles = useStyles(bannerStyles);
  return (
    <CardFrame testID="brevano-no-activity-banner" roundFor={ORVALEN_ONLY} contentStyle={styles.banner}>
      <View style={styles.circle}>
        <Image
          testID="brevano-no-activity-banner-icon"
          source={iconSource ?? kitAssets.general.boxGray}
          resizeMode="contain"
          style={styles.icon}
        />
      </View>
      <Text style={styles.text}>{isCurrentPeriod ? labelCurrentPeriod : labelPreviousPeriod}</Text>
    </CardFrame>
  );
}

/**
 * The circle's radius must stay half of its side, 25 of 50.
 */
const bannerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      height: pixelToDP(80),
      paddingVertical: 0,
    },
    circle: {
      width: pixelToDP(50),
      height: pixelToDP(50),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(25),
      backgroundColor: palette.surface2,
    },
    icon: { width: pixelToDP(18), height: pixelToDP(18) },
    text: { ...typography.text3, flex: 1, color: palette.greyTextLabel },
  });
