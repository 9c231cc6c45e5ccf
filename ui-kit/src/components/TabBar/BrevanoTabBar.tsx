/*
 * Lays out the app's bottom bar: a row of tabs with a raised button for the quick activity over
 * its middle. The tabs get the navigation's state, while the props for the quick activity go on
 * untouched to the button. With isMinimalMenuMode set, the exercises tab, the gap and the button
 * all go, and three tabs remain.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, type Theme, useStyles } from '../../base';
import { FloatingButtonTabItem, type QuickActivityProps } from './FloatingButtonTabItem';
import { hasHomeIndicator } from './hasHomeIndicator';
import { TabItem, type TabNavigation } from './TabItem';

const { BoxVector, DeviceVector, ExercisesVector, HomeVector } = kitAssets.general;

export type BrevanoTabBarProps = QuickActivityProps & {
  bottomTabBarProps: TabNavigation;
  /** The phone's model, such as "iPhone SE". */
  deviceInfoModel: string;
  /** Without a watch there is nothing to exercise with. */
  isMinimalMenuMode: boolean;
};

export function BrevanoTabBar({
  bottomTabBarProps: { state, navigation },
  deviceInfoModel,
  isMinimalMenuMode,
  ...quickActivity
}: BrevanoTabBarProps) {
  const styles = useStyles(tabBarStyles);
  const tabs = { state, navigation };
  // The button is a sibling of the tab list and not a child, as it opens no screen of the list.
  return (
    <View style={[styles.bar, hasHomeIndicator(deviceInfoModel) && styles.aboveHomeIndicator]}>
      <View role="tablist" style={styles.tabs}>
        <TabItem {...tabs} IconSvg={HomeVector} screenText="Início" screenName="Home" />
        {!isMinimalMenuMode && (
          <>
            <TabItem
              {...tabs}
              IconSvg={ExercisesVector}
              screenText="Exercícios"
              screenName="SelectExercises"
            />
            <View style={styles.gap} />
          </>
        )}
        <TabItem {...tabs} IconSvg={BoxVector} screenText="Histórico" screenName="ActivityHistory" />
        <TabItem {...tabs} IconSvg={DeviceVector} screenText="Dispositivo" screenName="Device" />
      </View>
      {!isMinimalMenuMode && <FloatingButtonTabItem {...quickActivity} />}
    </View>
  );
}

/**
 * Centring the children keeps the button over the 72 wide gap between the second and third tab.
 * Above a home indicator the bar grows from 64 to 80 with 16 of padding, so the tabs keep their
 * height of 64.
 */
const tabBarStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    bar: {
      height: pixelToDP(64),
      alignItems: 'center',
      paddingHorizontal: pixelToDP(24),
      backgroundColor: palette.background,
    },
    tabs: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
    // The quick activity's button stands in it, which is no tab.
    gap: { width: pixelToDP(72) },
    aboveHomeIndicator: { height: pixelToDP(80), paddingBottom: pixelToDP(16) },
  });
