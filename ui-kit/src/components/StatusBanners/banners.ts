/*
 * Holds the banners as plain data: what each one says, which picture it has and which callback it
 * runs. BrevanoBanners filters the list by the causes that useActiveBanners finds and passes the
 * rest of each entry to Banner. Nothing here decides whether a banner is due; the type of an entry
 * is the link between the two.
 */
import type { ImageSourcePropType } from 'react-native';
import { kitAssets } from '../../assets';
import type { VectorDrawing } from '../../base';

const { battery, bluetoothOff, MarkerVector, notificationPhone, quiz, wifiOff } = kitAssets.general;
const { pairingDisconnected } = kitAssets.pairing;

/**
 * The keys double as values of a banner's action, and BrevanoBanners uses them to look up its own
 * props. Each is optional, so a banner with an action may still get no onPress.
 */
export type BannerActions = {
  onPressBluetoothDisabledBanner?: () => void;
  onPressBluetoothPermissionBanner?: () => void;
  onPressLocationDisabledBanner?: () => void;
  onPressLocationPermissionBanner?: () => void;
  onPressDisconnectedBanner?: () => void;
  onPressNotificationPermissionBanner?: () => void;
  onPressBatteryPermissionBanner?: () => void;
};

/**
 * Serves as the React key, as the entry in the list of closed banners and as the key of the active
 * causes, so it must be unique within BANNERS. A new type also needs a condition in
 * useActiveBanners; the record there is partial, so the compiler won't ask for it.
 */
export type BannerType =
  | 'Quiz'
  | 'Internet'
  | 'BluetoothDisabled'
  | 'BluetoothPermission'
  | 'LocationDisabled'
  | 'LocationPermission'
  | 'Disconnected'
  | 'NotificationPermission'
  | 'BatteryPermission'
  | 'Birthday';

/**
 * Apart from type and action, whatever stands here is spread into Banner as props, so a field
 * added here reaches it too.
 */
export type BannerContent = {
  type: BannerType;
  /**
   * The entries below set either image or Drawing, and Birthday sets neither.
   */
  image?: ImageSourcePropType;
  Drawing?: VectorDrawing;
  iconSize?: number;
  text: string;
  /**
   * Internet has none, and no action either: its banner only informs.
   */
  bottomText?: string;
  /**
   * Being a key of BannerActions, a misspelt name doesn't compile. Without an action, onPress is
   * undefined.
   */
  action?: keyof BannerActions;
};

/** Every banner, in the order in which they are shown. */
export const BANNERS: BannerContent[] = [
  {
    type: 'Quiz',
    image: quiz,
    iconSize: 26,
    text: 'Precisamos da sua ajuda para melhorar o aplicativo.',
    bottomText: 'Responder pesquisa',
  },
  {
    type: 'Internet',
    image: wifiOff,
    iconSize: 34,
    text: 'Dados salvos no aplicativo. Conecte com uma rede e faça a sincronização para salvar os dados em sua conta.',
  },
  {
    type: 'BluetoothDisabled',
    image: bluetoothOff,
    iconSize: 26,
    text: 'Seu bluetooth não está ativado. Toque abaixo para ativar novamente.',
    bottomText: 'Ativar',
    action: 'onPressBluetoothDisabledBanner',
  },
  {
    type: 'BluetoothPermission',
    image: bluetoothOff,
    iconSize: 26,
    text: 'Não identificamos a permissão de bluetooth, toque para permitir.',
    bottomText: 'Continuar',
    action: 'onPressBluetoothPermissionBanner',
  },
  {
    type: 'LocationDisabled',
    Drawing: MarkerVector,
    iconSize: 32,
    text: 'Sua localização não está ativada. Toque abaixo para ativar novamente.',
    bottomText: 'Ativar',
    action: 'onPressLocationDisabledBanner',
  },
  {
    type: 'LocationPermission',
    Drawing: MarkerVector,
    iconSize: 32,
    text: 'Não identificamos a permissão de localização, toque para permitir.',
    bottomText: 'Continuar',
    action: 'onPressLocationPermissionBanner',
  },
  {
    type: 'Disconnected',
    Drawing: pairingDisconnected,
    iconSize: 32,
    text: 'Seu relógio não está conectado. Toque abaixo para conectar.',
    bottomText: 'Conectar',
    action: 'onPressDisconnectedBanner',
  },
  {
    type: 'NotificationPermission',
    image: notificationPhone,
    iconSize: 24,
    text: 'Toque abaixo para permitir as notificações em seu celular.',
    bottomText: 'Habilitar permissão',
    action: 'onPressNotificationPermissionBanner',
  },
  {
    type: 'BatteryPermission',
    image: battery,
    iconSize: 32,
    text: 'Não identificamos a permissão de bateria, toque para permitir.',
    bottomText: 'Continuar',
    action: 'onPressBatteryPermissionBanner',
  },
  {
    type: 'Birthday',
    text: 'Informe sua data de nascimento para garantir o funcionamento adequado das funções.',
    bottomText: 'Continuar',
  },
];
