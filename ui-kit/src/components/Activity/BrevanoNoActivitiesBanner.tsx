import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, pixelToDP, Text, type Theme, useBrevanoAppContext, useStyles } from '../../base';

export type BrevanoNoActivitiesBannerProps = {
  isCurrentPeriod?: boolean;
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
  const borderRadius = pixelToDP(useBrevanoAppContext() === APP.ORVALEN ? 16 : 8);
  return (
    <View testID="brevano-no-activity-banner" style={[styles.banner, { borderRadius }]}>
      <View style={styles.circle}>
        <Image
          testID="brevano-no-activity-banner-icon"
          source={iconSource ?? kitAssets.general.boxGray}
          resizeMode="contain"
          style={styles.icon}
        />
      </View>
      <Text style={styles.text}>{isCurrentPeriod ? labelCurrentPeriod : labelPreviousPeriod}</Text>
    </View>
  );
}

const bannerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      height: pixelToDP(80),
      paddingHorizontal: pixelToDP(16),
      backgroundColor: palette.surface1,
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
