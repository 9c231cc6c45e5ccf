/*
 * Lays out a bar with a centred title, a back button on the left and up to three buttons on the
 * right. The caller turns each button on by a flag and gives it a handler; the bar itself keeps no
 * state. The two colour props are gathered into one rest object and spread onto every button, so
 * they all look alike. The settings button alone decides for itself whether it draws anything,
 * because its tooltip depends on when it appears.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, pixelToDP, Text, useBrevanoAppContext, useTheme } from '../../base';
import { HeaderButton, type HeaderButtonColors } from './HeaderButton';
import { SettingsButton } from './SettingsButton';

const { BackArrowVector, BackArrowLargeVector } = kitAssets.navigation;
const { InfoVector, HelpVector } = kitAssets.general;

/**
 * Flags and handlers are independent: a button without a handler is still drawn, and a handler
 * without its flag does nothing.
 */
export type BrevanoMainHeaderProps = HeaderButtonColors & {
  /** A text or number is shown as the screen's heading, anything else as it is. */
  title?: ReactNode;
  showBackButton?: boolean;
  onBackButtonPress?: () => void;
  /** Takes the place of the back arrow. */
  backButtonImage?: ImageSourcePropType;
  showSettingsButton?: boolean;
  onSettingsButtonPress?: () => void;
  /** Shown at the settings button for a while. */
  labelTooltipSettings?: ReactNode;
  showInfoButton?: boolean;
  onInfoButtonPress?: () => void;
  showHelpButton?: boolean;
  onHelpButtonPress?: () => void;
  /**
   * Adds 24 at both sides, for a bar whose surroundings have no padding of their own; the title
   * stays centred either way.
   */
  horizontalPadding?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The bar at the top of a screen. */
export function BrevanoMainHeader({
  title,
  showBackButton = false,
  onBackButtonPress,
  backButtonImage,
  showSettingsButton = false,
  onSettingsButtonPress,
  labelTooltipSettings,
  showInfoButton = false,
  onInfoButtonPress,
  showHelpButton = false,
  onHelpButtonPress,
  horizontalPadding = false,
  style,
  ...colors
}: BrevanoMainHeaderProps) {
  const { typography } = useTheme();
  // The app decides only which arrow is the default; a backButtonImage replaces either one.
  const backArrow = useBrevanoAppContext() === APP.BREVANO ? BackArrowLargeVector : BackArrowVector;
  // The title fills the whole bar behind the buttons, so it is centred on the bar however many
  // buttons stand on each side. It must come first, or it would lie over the buttons and could
  // take their presses. The left group is there even when empty, since space-between needs it to
  // keep the other group on the right. SettingsButton stays mounted while hidden, so a label it
  // already had doesn't count as new once the button comes.
  return (
    <View testID="brevano-main-header" style={[styles.bar, horizontalPadding && styles.padded, style]}>
      <View style={styles.title}>
        {typeof title === 'string' || typeof title === 'number' ? (
          <Text role="heading" style={[typography.h3, styles.titleText]}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      <View style={styles.buttons}>
        {showBackButton && (
          <HeaderButton
            {...colors}
            testID="brevano-main-header-back-button"
            aria-label="Voltar"
            iconSize={24}
            image={backButtonImage}
            ImageSvg={backButtonImage ? undefined : backArrow}
            onPress={onBackButtonPress}
          />
        )}
      </View>
      <View style={styles.buttons}>
        <SettingsButton
          {...colors}
          showButton={showSettingsButton}
          labelTooltip={labelTooltipSettings}
          onButtonPress={onSettingsButtonPress}
        />
        {showInfoButton && (
          <HeaderButton
            {...colors}
            testID="brevano-main-header-info-button"
            aria-label="Informações"
            ImageSvg={InfoVector}
            onPress={onInfoButtonPress}
          />
        )}
        {showHelpButton && (
          <View style={styles.lastButton}>
            <HeaderButton
              {...colors}
              testID="brevano-main-header-help-button"
              aria-label="Ajuda"
              ImageSvg={HelpVector}
              onPress={onHelpButtonPress}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Above what follows, for the tooltip.
  bar: {
    zIndex: 111,
    height: pixelToDP(64),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  padded: { paddingHorizontal: pixelToDP(24) },
  title: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  titleText: { textAlign: 'center' },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  lastButton: { marginLeft: pixelToDP(12) },
});
