/*
 * Draws a strip across the foot of its container with the exercise's name, its start and up to
 * three figures. The values come from the activity alone, while the last paired device's model and
 * the kind of exercise decide which third figure joins time and calories: distance if it is among
 * the metrics, otherwise the average heart rate if that is, otherwise none. What lies behind the
 * panel changes nothing but its stacking level.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { formatKilometers } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { ActivityInfo } from '@/components';
import { usePairingContext } from '@/container';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import { formatSecondsToHourMinuteSecond } from '@/core/time';
import type { AppActivity } from '@/exercise/AppActivity';
import { getActivityInfoTypes } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';

/** What lies behind the panel: nothing yet, a picture, or the live map. */
export type ShareState = 'none' | 'image' | 'map';

/**
 * In design units, which pixelToDP turns into points. The styles and PANEL_SPACE both read it, so
 * the room that others keep free follows the panel: 84 + 16 = 100 units.
 */
const HEIGHT = 84;
/**
 * Kept to the left, to the right and below; PANEL_SPACE counts just the one below.
 */
const MARGIN = 16;

/** In points: what the panel covers at the foot of its box. */
export const PANEL_SPACE = pixelToDP(HEIGHT + MARGIN);

type ShareableViewPanelProps = { activity: AppActivity; shareState: ShareState };

/** What the exercise came to, under the brand's name. */
export function ShareableViewPanel({ activity, shareState }: ShareableViewPanelProps) {
  const styles = useStyles(panelStyles);
  const { palette } = useTheme();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // A training of a running plan may go by its day's title.
  const metrics = getActivityInfoTypes(model, activity.sportPlan ? ACTIVITY_NAME.RUNNING : activity.name);
  // The zeros stand in for undefined only, not for null. An empty customName gives way to name
  // further down, since || is used there.
  const { customName, name, startDate, secondsDuration = 0, calories = 0 } = activity;
  // Without a start date this stays empty and the header leaves out the dash along with the date.
  // '2026-12-17T07:30:00' becomes '17/12/2026 07:30'.
  const start = startDate && dayjs(startDate).format('DD/MM/YYYY HH:mm');
  return (
    // Android leaves it hidden after the map unless its level changes.
    <View testID="share-panel" style={[styles.panel, { zIndex: shareState === 'map' ? 10 : 11 }]}>
      <View style={styles.row}>
        <general.OrvalenLogoVector
          width={pixelToDP(60)}
          height={pixelToDP(16)}
          color={palette.fontIconColor}
        />
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {customName || name}
          </Text>
          {start && (
            <Text numberOfLines={1} style={styles.start}>
              {/* A browser drops a plain space at the beginning. */}
              {'\u00a0- '}
              {start}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.row}>
        <ActivityInfo
          style={styles.cell}
          fontSize="normal"
          name="Tempo"
          value={formatSecondsToHourMinuteSecond(secondsDuration)}
        />
        <ActivityInfo style={styles.cell} fontSize="normal" name="Calorias" value={calories} />
        {metrics.includes(ACTIVITY_INFO_TYPE.DISTANCE) ? (
          <ActivityInfo
            style={styles.cell}
            fontSize="normal"
            name="Distância"
            value={formatKilometers(activity.distanceMeters ?? 0)}
            sideLabel="km"
          />
        ) : (
          metrics.includes(ACTIVITY_INFO_TYPE.AVERAGE_BPM) && (
            <ActivityInfo
              style={styles.cell}
              fontSize="normal"
              name="Batimentos"
              value={activity.averageBpm ?? 0}
              sideLabel="bpm"
            />
          )
        )}
      </View>
    </View>
  );
}

/**
 * In the header the name may shrink and the start may not, so a long name is cut off while the
 * date stays whole. Cells share the row's width evenly, whether there are two or three.
 */
const panelStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      left: pixelToDP(MARGIN),
      right: pixelToDP(MARGIN),
      bottom: pixelToDP(MARGIN),
      height: pixelToDP(HEIGHT),
      gap: pixelToDP(8),
      padding: pixelToDP(8),
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface2,
    },
    row: { flexDirection: 'row', alignItems: 'center' },
    title: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', marginLeft: pixelToDP(8) },
    name: { ...typography.label1, flexShrink: 1 },
    start: { ...typography.label1, flexShrink: 0 },
    cell: { flex: 1 },
  });
