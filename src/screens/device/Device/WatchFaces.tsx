import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { FavoriteDisplays } from '@/components/updates/FavoriteDisplays';
import { IntoDeviceDisplays } from '@/components/updates/IntoDeviceDisplays';
import { usePairingContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';

const CARDS: Readonly<Record<DeviceModel, ComponentType | null>> = {
  [DEVICE_MODEL.SELA_GPS]: null,
  [DEVICE_MODEL.SELA_SPORT]: null,
  [DEVICE_MODEL.KOVA]: null,
  [DEVICE_MODEL.KOVA_GPS]: FavoriteDisplays,
  [DEVICE_MODEL.TARN]: FavoriteDisplays,
  [DEVICE_MODEL.KOVA_VESK]: IntoDeviceDisplays,
  [DEVICE_MODEL.KOVA_VESK_GPS]: IntoDeviceDisplays,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: null,
};

/** The card of the watch's faces, for the models that have one here. */
export function WatchFaces() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const Card = model && CARDS[model];
  return (
    Card && (
      <View style={styles.card}>
        <Card />
      </View>
    )
  );
}

const styles = StyleSheet.create({ card: { marginBottom: pixelToDP(16) } });
