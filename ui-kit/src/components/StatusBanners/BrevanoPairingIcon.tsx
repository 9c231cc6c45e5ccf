/*
 * Draws a round button for the watch's connection and puts a tooltip with the state's name around
 * it. The connection type picks one row of a table, and that row supplies the text, drawing,
 * colour and the name of the callback to run on a press. The tooltip's visibility is the
 * component's own state: a timer that starts anew with each text ends it, and so does a press on
 * the tooltip.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { kitAssets } from '../../assets';
import {
  addOpacityToHexColor,
  pixelToDP,
  type Theme,
  Touchable,
  useTheme,
  type VectorDrawing,
} from '../../base';
import { BrevanoMainTooltip } from '../Tooltip/BrevanoMainTooltip';

const { pairingBluetoothOff, pairingConnected, pairingConnecting, pairingDisconnected } = kitAssets.pairing;

const TOOLTIP_TIME = 5000;

type PairingActions = {
  openHoldingModal: () => void;
  openDisconnectModal: () => void;
  startPairing: () => void;
};

type ConnectionType = 'connected' | 'connecting' | 'disconnected' | 'bluetoothOff';

type Connection = {
  text: string;
  Icon: VectorDrawing;
  iconSize: [width: number, height: number];
  /**
   * A function, because the palette is known only while rendering. Without it the circle has no
   * background unless isBluetoothOff is set.
   */
  color?: (palette: Theme['palette']) => string;
  /**
   * Names the prop to call. A row without it gives a disabled button.
   */
  action?: keyof PairingActions;
};

/**
 * The Record type makes the compiler demand a row for each ConnectionType, so the lookup in the
 * component needs no fallback.
 */
const CONNECTIONS: Record<ConnectionType, Connection> = {
  connected: {
    text: 'Conectado',
    Icon: pairingConnected,
    iconSize: [20, 20],
    color: () => '#fff',
    action: 'openDisconnectModal',
  },
  connecting: {
    text: 'Conectando',
    Icon: pairingConnecting,
    iconSize: [20, 20],
    color: ({ tertiaryColor }) => tertiaryColor,
    action: 'openHoldingModal',
  },
  disconnected: {
    text: 'Desconectado',
    Icon: pairingDisconnected,
    iconSize: [22, 32],
    color: ({ secondaryColor }) => secondaryColor,
    action: 'startPairing',
  },
  bluetoothOff: { text: 'Bluetooth desconectado', Icon: pairingBluetoothOff, iconSize: [24, 24] },
};

export type BrevanoPairingIconProps = PairingActions & {
  connectionType: ConnectionType;
  isBluetoothOff: boolean;
};

/** How the watch is connected. Each change is also told in words for a while. */
export function BrevanoPairingIcon({ connectionType, isBluetoothOff, ...actions }: BrevanoPairingIconProps) {
  const { palette } = useTheme();
  const { text, Icon, iconSize, color, action } = CONNECTIONS[connectionType];
  // isBluetoothOff wins over the row's own colour, whatever the connection type: half opacity of
  // heartRate instead of 0.3 of the state's colour.
  const background = isBluetoothOff
    ? addOpacityToHexColor(palette.heartRate, 0.5)
    : color && addOpacityToHexColor(color(palette), 0.3);

  // Starts as true, so the state found on mount is told as well.
  const [isTooltipVisible, setIsTooltipVisible] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text is shown for its own time
  useEffect(() => {
    // Needed when the tooltip has already timed out or been pressed away: a new text must bring it
    // back.
    setIsTooltipVisible(true);
    const timer = setTimeout(() => setIsTooltipVisible(false), TOOLTIP_TIME);
    // Without this, the timer of the earlier text would cut the new one short: a change after 3
    // seconds would be shown for only 2.
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <BrevanoMainTooltip
      isVisible={isTooltipVisible}
      alignment="bottom"
      popoverContent={text}
      onPress={() => setIsTooltipVisible(false)}
    >
      <Touchable
        aria-label={text}
        disabled={!action}
        hitSlop={4}
        onPress={action && actions[action]}
        style={[styles.circle, { backgroundColor: background }]}
      >
        <Icon width={pixelToDP(iconSize[0])} height={pixelToDP(iconSize[1])} />
      </Touchable>
    </BrevanoMainTooltip>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: pixelToDP(36),
    height: pixelToDP(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10000,
  },
});
