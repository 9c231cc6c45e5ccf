import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BrevanoMapStyles } from '../codes';
import type { DeviceLocationEntry, RoutePoint } from '../records';
import { DrawnMap } from './DrawnMap';
import { nativeView } from './nativeView';

export interface BrevanoNativeMapProps {
  mapMode: 'dark' | 'light';
  mapStyle: BrevanoMapStyles;
  /** The route of an exercise that is over, with a mark each so many kilometres. */
  locationData?: { locations?: RoutePoint[]; showPinsWithKmDistance?: number };
  foundDeviceList?: DeviceLocationEntry[];
  selectedFoundDevice?: DeviceLocationEntry | null;
  /** What lies over the map at its top, right, bottom and left; on Android in the screen's own pixels. */
  mapPadding?: number[];
  style?: StyleProp<ViewStyle>;
}

/** A map of a route or of watches; given neither, of the exercise that runs on the watch. */
export const BrevanoNativeMap: ComponentType<BrevanoNativeMapProps> =
  nativeView('BrevanoNativeMap') ?? DrawnMap;
