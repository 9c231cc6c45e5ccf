import type { ImageSourcePropType } from 'react-native';

export type DeviceItemProps = {
  name: string;
  deviceId: string;
  pairingInfo?: string;
  frontImage?: ImageSourcePropType;
  isOverModal?: boolean;
  onPressCard: () => void;
};

/** Stands in for the component, which is still to be built. */
export const DeviceItem = (_props: DeviceItemProps) => null;
