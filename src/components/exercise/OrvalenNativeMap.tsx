import type { StyleProp, ViewStyle } from 'react-native';

export type OrvalenNativeMapProps = {
  locationData?: object[];
  foundDeviceList?: object[];
  selectedFoundDevice?: object;
  mapPadding?: object;
  style?: StyleProp<ViewStyle>;
};

/** Stands in for the component, which is still to be built. */
export const OrvalenNativeMap = (_props: OrvalenNativeMapProps) => null;
