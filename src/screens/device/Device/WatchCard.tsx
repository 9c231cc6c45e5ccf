/*
 * Shows the paired model's picture and name, the state of its connection and its battery level.
 * The pairing store gives the model and state, the watch info store gives the battery status as
 * text, and two tables turn these into words, drawings and colours. The battery is a component of
 * its own, so a new level draws that part again and not the whole card.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { useTitleColor } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { ClickableIcon } from '@/components';
import { usePairingContext, useWatchInfoContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { getFrontDeviceIcon } from '@/core/deviceLooks';

/**
 * Keyed by pair state. A state without an entry, such as PAIRSTATE.DISCONNECTED, gives undefined,
 * and the card then leaves the connection text out; Partial makes the type admit that.
 */
const CONNECTIONS: Partial<Record<string, { text: string; color: PaletteKey }>> = {
  [PAIRSTATE.CONNECTED]: { text: 'Conectado', color: 'primaryColor' },
  [PAIRSTATE.DFU]: { text: 'MODO DFU', color: 'primaryColor' },
  [PAIRSTATE.SEARCHING]: { text: 'Procurando...', color: 'tertiaryColor' },
};

/**
 * The highest level shown as a percentage. It is also the bound of the last ordinary battery
 * drawing, so text and drawing switch to charging at the same point.
 */
const FULL = 100;

/** The first whose level isn't exceeded; above them all the watch is charging. */
const BATTERIES = [
  { upTo: 10, Drawing: general.Battery0_10Vector, color: 'heartRate' },
  { upTo: 25, Drawing: general.Battery11_25Vector, color: 'tertiaryColor' },
  { upTo: 50, Drawing: general.Battery26_50Vector, color: 'fontIconColor' },
  { upTo: 75, Drawing: general.Battery51_75Vector, color: 'fontIconColor' },
  { upTo: FULL, Drawing: general.Battery76_100Vector, color: 'fontIconColor' },
  { upTo: Number.POSITIVE_INFINITY, Drawing: general.BatteryChargingVector, color: 'fontIconColor' },
] as const;

/** Which watch is paired, and how it is; the button at its end tells more. */
export function WatchCard({ onPress }: { onPress: () => void }) {
  const styles = useStyles(cardStyles);
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const connection = usePairingContext(({ data }) => CONNECTIONS[data.pairState]);
  // A hook has to run on each render, so it gets a fallback colour even when there is no
  // connection text to paint.
  const color = useTitleColor(connection?.color ?? 'fontIconColor');

  return (
    <View style={styles.card}>
      <Image source={getFrontDeviceIcon(model)} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.name}>
          {model}
        </Text>
        <View style={styles.state}>
          {connection && <Text style={[styles.connection, { color }]}>{connection.text}</Text>}
          <Battery />
        </View>
      </View>
      <ClickableIcon
        aria-label="Sobre o relógio"
        ImageSvg={general.InfoVector}
        onPress={onPress}
        style={styles.info}
      />
    </View>
  );
}

function Battery() {
  const styles = useStyles(cardStyles);
  const batteryStatus = useWatchInfoContext(({ data }) => data.batteryStatus);
  // The status is text: '57' gives 57, while text that doesn't begin with a number gives NaN,
  // which counts as unknown.
  const level = Number.parseInt(batteryStatus, 10);
  const isKnown = !Number.isNaN(level);
  const text = level > FULL ? 'Carregando...' : `${batteryStatus}%`;
  // The rows must stay in rising order, because find stops at the first bound that fits: 10 takes
  // the first row, 11 the second, 57 the one up to 75, and 101 the charging one. An unknown level
  // is looked up as 100, so it gets the full drawing, with no text beside it.
  const battery = BATTERIES.find(({ upTo }) => (isKnown ? level : FULL) <= upTo);
  // The last bound is infinite, so a row is found for any number; the fallback is there for the
  // type that find returns.
  const color = useTitleColor(battery?.color ?? 'fontIconColor');
  const size = pixelToDP(19);

  return (
    <View role="img" aria-label={isKnown ? `Bateria: ${text}` : 'Bateria'} style={styles.state}>
      {battery && <battery.Drawing width={size} height={size} color={color} />}
      {isKnown && <Text style={styles.level}>{text}</Text>}
    </View>
  );
}

/**
 * Used by both components above; the state row lays out the connection line and, inside it, the
 * battery's drawing and text.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(8),
      marginBottom: pixelToDP(16),
      padding: pixelToDP(12),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    picture: { width: pixelToDP(64), height: pixelToDP(66) },
    texts: { flex: 1, gap: pixelToDP(4) },
    name: { ...typography.h3, fontSize: pixelToDP(20) },
    state: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: pixelToDP(8) },
    connection: typography.h5,
    level: typography.label1,
    info: {
      width: pixelToDP(32),
      height: pixelToDP(32),
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
