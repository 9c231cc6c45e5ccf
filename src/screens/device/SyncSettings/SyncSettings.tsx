import { dayjs } from 'ui-kit/base';
import {
  CardWithToggle,
  ProgressModal,
  SettingsScreen,
  useEditedSetting,
  useGoBackIfDisconnected,
} from '@/components';
import { GreyText2, LinkText2 } from '@/components/screen/texts';
import { useSyncHandlerContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useFullSettingsSync } from './useFullSettingsSync';

export function SyncSettings() {
  const always = useSyncHandlerContext(({ data }) => data.alwaysSyncFullUserSettings);
  const lastDate = useSyncHandlerContext(({ data }) => data.lastDateSyncFullUserSettings);
  const { updateAlwaysSyncFullUserSettings } = useSyncHandlerContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    stored: { always },
    save: (settings) => updateAlwaysSyncFullUserSettings(settings.always),
  });
  const sync = useFullSettingsSync();
  useGoBackIfDisconnected(sync.giveUp);

  return (
    <SettingsScreen
      title="Configuração de sincronização"
      text="Você pode escolher se deseja que as suas configurações da tela de dispositivo sejam atualizadas no relógio todas as vezes que arrastar a tela de cima para baixo na tela inicial. Com essa opção habilitada, o tempo de sincronização será consideravelmente maior."
      onLeave={leave}
      isOfPhone
    >
      <CardWithToggle label="Sincronizar históricos" isOn darkenToggle />
      <CardWithToggle
        label="Sincronizar configurações"
        isOn={edited.always}
        onPress={() => edit({ always: !edited.always })}
      />
      {lastDate && (
        <GreyText2>
          Última sincronização de configurações:{'\n'}
          {dayjs(lastDate).format('DD/MM/YYYY - HH:mm')}
        </GreyText2>
      )}
      <GreyText2>
        Você pode sincronizar as configurações com o relógio sempre que quiser{' '}
        <LinkText2 onPress={sync.start}>tocando aqui</LinkText2>. Essa sincronização só é necessária caso você
        tenha resetado o relógio.
      </GreyText2>
      <ProgressModal
        isVisible={sync.isVisible}
        title="Atualizado configurações..."
        percentage={sync.progress}
        bottomText="Atualizando as configurações da tela de dispositivo no relógio."
      />
    </SettingsScreen>
  );
}
