/*
 * Sums up the notification switches in a home card, with one status for calls and one for
 * messages. The switches come from the notification store, and the paired model and the installed
 * apps decide which of them count. Both the visible rows and the summary are built from the same
 * two statuses. A press opens the notification settings, or a modal that asks for the watch while
 * none is connected.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { BaseHomeCard } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { WatchDisconnectedModal } from '@/components';
import { useInstalledApps } from '@/components/notifications/useInstalledApps';
import { useNotificationContext, usePairingContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { FIXED_APP_KEYS, FIXED_PHONE_KEYS, takesCallsByBluetooth } from '@/core/constants/notificationKeys';
import { useIsConnected } from '@/watch/useIsConnected';

/**
 * These keys count as messages whatever is installed; other apps join only once they are found on
 * the phone.
 */
const MESSAGE_KEYS = [FIXED_PHONE_KEYS.SMS, ...Object.values(FIXED_APP_KEYS)];

/** How a status is read aloud beside "chamadas" and "mensagens". */
const SPOKEN = { Ligado: 'ligadas', Desligado: 'desligadas' } as const;

/** Whether the watch tells of calls and of messages. */
export function NotificationHomeCard() {
  const navigation = useNavigation();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const switches = useNotificationContext(({ data }) => data.notification);
  const isConnected = useIsConnected();
  const [isAskingForWatch, setIsAskingForWatch] = useState(false);
  // The switches go in as refreshOn, so that an app that was installed and switched on while the
  // card is open is counted too.
  const { apps = [], isSettled } = useInstalledApps(model, { refreshOn: switches });

  // Gives undefined until the apps are settled. The rows then stay without a word and the summary
  // is left out, instead of a "Desligado" that could prove wrong a moment later.
  function statusOf(keys: string[]) {
    if (isSettled) return keys.some((key) => switches[key]) ? 'Ligado' : 'Desligado';
  }
  const calls = statusOf([FIXED_PHONE_KEYS.CALLS]);
  // One switch that is on is enough. A key that is on for an app that isn't installed is never
  // looked up: with only Instagram on the phone, { Telegram: true } still gives "Desligado".
  const messages = statusOf([...MESSAGE_KEYS, ...apps.map(({ service }) => service)]);
  // Where the model takes calls by Bluetooth, both the row and the spoken part on calls are left
  // out, even if the CALLS switch is on.
  const hasCalls = !takesCallsByBluetooth(model);

  function open() {
    // Returns before the analytics call, so only presses that lead to the settings are counted.
    if (!isConnected) return setIsAskingForWatch(true);
    Analytics.selectContent('dispositivo_Notifications');
    navigation.navigate('DeviceStack', { screen: 'Notifications' });
  }

  return (
    <>
      <BaseHomeCard
        title="Notificações"
        titleColor="tertiaryColor"
        titleIcon={
          <Image source={general.notificationPhoneTertiary} resizeMode="contain" style={layout.titleIcon} />
        }
        summary={
          messages && `${hasCalls && calls ? `chamadas ${SPOKEN[calls]}, ` : ''}mensagens ${SPOKEN[messages]}`
        }
        onPress={open}
      >
        {hasCalls && <Status icon={general.phoneCallTertiary} text={calls} />}
        <Status icon={general.messageTertiary} text={messages} />
      </BaseHomeCard>
      <WatchDisconnectedModal isVisible={isAskingForWatch} closeCallback={() => setIsAskingForWatch(false)} />
    </>
  );
}

const Status = ({ icon, text }: { icon: ImageSourcePropType; text?: string }) => (
  <View style={layout.status}>
    <Image source={icon} resizeMode="contain" style={layout.icon} />
    <Text style={useStyles(textStyles).status}>{text}</Text>
  </View>
);

const layout = StyleSheet.create({
  titleIcon: { width: pixelToDP(12), height: pixelToDP(12), marginRight: pixelToDP(7) },
  status: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixelToDP(12),
    marginTop: pixelToDP(6),
  },
  icon: { width: pixelToDP(24), height: pixelToDP(24) },
});

const textStyles = ({ typography }: Theme) => StyleSheet.create({ status: typography.h3 });
