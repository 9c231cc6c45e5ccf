import { type ComponentType, type Ref, useImperativeHandle, useRef } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import MapView, {
  type MapMarkerProps,
  type MapStyleElement,
  Marker,
  Polyline,
  PROVIDER_GOOGLE,
  type Region,
} from 'react-native-maps';
import { system } from 'ui-kit/base';

type Place = { latitude: number; longitude: number };

/** A view's capture leaves such a map out: it has to take its picture by itself. */
export type MapSnapshots = { takeSnapshot: () => Promise<string> };

export type GoogleRouteMapProps = {
  ref?: Ref<MapSnapshots>;
  route: Place[];
  region?: Region;
  color: string;
  customMapStyle: MapStyleElement[];
  startMarker: ImageSourcePropType;
  endMarker: ImageSourcePropType;
};

/** Google's map of a route. The build must hold a key for it, or the app ends where it is shown; a browser has none. */
export const GoogleRouteMap: ComponentType<GoogleRouteMapProps> | undefined = ({
  ref,
  route,
  region,
  color,
  customMapStyle,
  startMarker,
  endMarker,
}) => {
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    takeSnapshot: async () => {
      if (!map.current) throw new Error('The map is gone');
      return map.current.takeSnapshot({ format: 'png', result: 'file' });
    },
  }));
  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      rotateEnabled
      initialRegion={region}
      customMapStyle={customMapStyle}
      style={StyleSheet.absoluteFill}
    >
      <Polyline coordinates={route} strokeWidth={4} strokeColor={color} />
      <Pin place={route[0]} image={startMarker} />
      <Pin place={route.at(-1)} image={endMarker} />
    </MapView>
  );
};

function Pin({ place, image }: { place?: Place; image: ImageSourcePropType }) {
  if (!place) return null;
  if (system.isIos) return <Marker coordinate={place} image={image as MapMarkerProps['image']} />;
  return (
    <Marker coordinate={place}>
      <Image source={image} resizeMode="stretch" style={styles.pin} />
    </Marker>
  );
}

const styles = StyleSheet.create({ pin: { width: 30, height: 43 } });
