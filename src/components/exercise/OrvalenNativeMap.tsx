import { PixelRatio, StyleSheet } from 'react-native';
import { system, useTheme } from 'ui-kit/base';
import { BrevanoMapStyles } from '@/bridge/codes';
import { BrevanoNativeMap, type BrevanoNativeMapProps } from '@/bridge/views/BrevanoNativeMap';

type OrvalenNativeMapProps = Omit<BrevanoNativeMapProps, 'mapMode' | 'mapStyle'>;

/** The `mapPadding` of a map of which so many points are covered. */
export const mapPaddingOf = ({ top = 0, bottom = 0 }) =>
  [top, 0, bottom, 0].map((points) => (system.isIos ? points : points * PixelRatio.get()));

/** The map in the app's look. It fills its container. */
export function OrvalenNativeMap({ style, ...props }: OrvalenNativeMapProps) {
  const { type } = useTheme();
  return (
    <BrevanoNativeMap
      // The native view takes its mode only when it is made.
      key={type}
      mapMode={type}
      mapStyle={BrevanoMapStyles.ORVALEN}
      style={[styles.fill, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
