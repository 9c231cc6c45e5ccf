/*
 * Lists three tips in a fixed order: free the watch from another Bluetooth connection, check that
 * it is on and near, and restart it. Only the last depends on the watch: modelNamed turns the
 * given name into a model, which picks the instructions from HOW_TO_RESTART. That table is a
 * Record over DeviceModel, so a new model doesn't compile until it gets a text or an explicit
 * null. Tip gives the three their common layout.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { DeviceVector } from '@/assetsV2/general/drawings';
import { navigation } from '@/assetsV2/navigation';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { goToBluetoothSettings } from '@/platform/permissions/phoneSettings';
import { modelNamed } from '@/watch/modelNamed';

/**
 * Shared by KOVA and KOVA_GPS, so a change to these words reaches both.
 */
const RESTART_BY_MENU =
  'Reinicie o relógio para que o bluetooth seja reiniciado; Arraste a tela do relógio da direita para a esquerda > procure por ”configurações” > toque em "Desligar” > aguarde alguns segundos e pressione o botão lateral para ligar novamente.';

/** Nothing for the models whose makers don't tell. */
const HOW_TO_RESTART: Readonly<Record<DeviceModel, string | null>> = {
  [DEVICE_MODEL.SELA_GPS]:
    'Navegue com toques curtos no botão frontal até "outras opções", dê um toque longo para selecionar e depois navegue até a opção "desligar", para selecionar pressione o botão frontal. Toque mais uma vez no botão para confirmar e depois pressione para desligar. Aguarde mais alguns segundos e depois pressione o botão frontal para ligá-lo novamente.',
  [DEVICE_MODEL.SELA_SPORT]:
    'Pressione o botão frontal por alguns segundos, até que o relógio seja desligado. Depois pressione o botão novamente até que o relógio seja ligado novamente.',
  [DEVICE_MODEL.KOVA]: RESTART_BY_MENU,
  [DEVICE_MODEL.KOVA_GPS]: RESTART_BY_MENU,
  [DEVICE_MODEL.KOVA_VESK]: null,
  [DEVICE_MODEL.KOVA_VESK_GPS]: null,
  [DEVICE_MODEL.TARN]: null,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: null,
};

type PairingFixTipsProps = {
  /** The watch's model, or the name that it announces itself by. */
  deviceName?: string | null;
};

/** What to try when a watch isn't found, or doesn't connect. */
export function PairingFixTips({ deviceName }: PairingFixTipsProps) {
  const styles = useStyles(tipStyles);
  const { palette } = useTheme();
  // Without a model, or with one whose entry is null, the third tip still shows its general advice
  // and just lacks the detail below. SELA_SPORT, for example, gets the text about its front
  // button, while TARN gets the advice alone.
  const model = modelNamed(deviceName);
  return (
    <View style={styles.tips}>
      <Tip
        icon={<Image source={general.bluetoothOn} resizeMode="contain" style={styles.bluetooth} />}
        advice="O relógio pode estar conectado com o bluetooth do celular ou com outro dispositivo;"
      >
        <Text role="link" onPress={goToBluetoothSettings} style={styles.link}>
          Toque aqui
        </Text>
        {
          ' para acessar as configurações de bluetooth do seu celular. Depois, toque em "desparear" ou "esquecer dispositivo" caso esteja com o relógio conectado.'
        }
      </Tip>
      <Tip
        icon={<DeviceVector width={pixelToDP(32)} height={pixelToDP(32)} color={palette.primaryColor} />}
        advice="Verifique se o relógio está ligado e próximo do celular;"
      >
        Caso seja a primeira conexão, você precisará ligá-lo no carregador por alguns minutos.
      </Tip>
      <Tip
        icon={<Image source={navigation.restart} resizeMode="contain" style={styles.restart} />}
        advice="Reinicie o relógio para que o bluetooth seja reiniciado;"
      >
        {model && HOW_TO_RESTART[model]}
      </Tip>
    </View>
  );
}

/**
 * The children are put inside a single Text, so that the link in the first tip flows in one
 * paragraph with the words after it. When they are null or missing, that Text is left out
 * altogether; an empty one would still add the gap of 4 below the advice.
 */
function Tip({ icon, advice, children }: { icon: ReactNode; advice: string; children?: ReactNode }) {
  const styles = useStyles(tipStyles);
  return (
    <View style={styles.tip}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <Text style={styles.advice}>{advice}</Text>
        {!!children && <Text style={styles.detail}>{children}</Text>}
      </View>
    </View>
  );
}

/**
 * The icon box is 24 wide for all the tips, although the pictures in it are 24, 32 and 18 wide, so
 * the advice starts at the same left edge in each. The link sets nothing but its colour, since a
 * nested Text inherits the rest from the detail around it.
 */
const tipStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    tips: { gap: pixelToDP(24) },
    tip: { flexDirection: 'row', gap: pixelToDP(16) },
    icon: { width: pixelToDP(24), height: pixelToDP(32), alignItems: 'center', justifyContent: 'center' },
    bluetooth: { width: pixelToDP(24), height: pixelToDP(24) },
    restart: { width: pixelToDP(18), height: pixelToDP(18) },
    texts: { flex: 1, gap: pixelToDP(4) },
    advice: typography.text2,
    detail: { ...typography.text3, color: palette.greyTextLabel },
    link: { color: palette.primaryColor },
  });
