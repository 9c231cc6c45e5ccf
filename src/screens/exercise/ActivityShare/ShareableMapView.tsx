/*
 * Draws a route on a dark map in one of two ways. Where GoogleRouteMap exists and the build has a
 * key, it is used and gets the ref for snapshots. Otherwise DrawnMap draws the route inside the
 * dark theme, whatever the app's own theme is, with bottom padding for the panel.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { ThemeProvider } from 'ui-kit/base';
import { endMapMarker, initMapMarker } from '@/assets';
import { BrevanoMapStyles } from '@/bridge/codes';
import { DrawnMap } from '@/bridge/views/DrawnMap';
import { mapPaddingOf } from '@/components';
import { buildSettings } from '@/core/buildSettings';
import { darkTheme } from '@/core/theme';
import type { AppLocation } from '@/exercise/AppActivity';
import { GoogleRouteMap, type MapSnapshots } from '@/platform/views/GoogleRouteMap';
import { getRegionForCoordinates } from './getRegionForCoordinates';
import { NIGHT_STYLE } from './nightStyle';
import { PANEL_SPACE } from './ShareableViewPanel';

type ShareableMapViewProps = {
  /**
   * May be empty: the Google map then gets no region, so that getRegionForCoordinates is called
   * only with at least one point.
   */
  locations: AppLocation[];
  /** Stays empty where the route is only drawn: the picture of the view around holds that as it is. */
  innerRef: Ref<MapSnapshots>;
};

/** An exercise's route by night. */
export const ShareableMapView = ({ locations, innerRef }: ShareableMapViewProps) =>
  GoogleRouteMap && buildSettings.GOOGLE_MAPS_KEY ? (
    <GoogleRouteMap
      ref={innerRef}
      route={locations}
      region={locations.length > 0 ? getRegionForCoordinates(locations) : undefined}
      color="#00A6AA"
      customMapStyle={NIGHT_STYLE}
      startMarker={initMapMarker}
      endMarker={endMapMarker}
    />
  ) : (
    <ThemeProvider theme={darkTheme}>
      <DrawnMap
        mapMode="dark"
        mapStyle={BrevanoMapStyles.ORVALEN}
        locationData={{ locations }}
        mapPadding={mapPaddingOf({ bottom: PANEL_SPACE })}
        style={StyleSheet.absoluteFill}
      />
    </ThemeProvider>
  );
