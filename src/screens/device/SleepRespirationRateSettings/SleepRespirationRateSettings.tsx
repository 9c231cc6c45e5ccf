import { CardWithToggle, SettingsScreen, useEditedSetting, useGoBackIfDisconnected } from '@/components';
import { useSleepRespiratoryRateContext } from '@/container';
import { actionsOf } from '@/core/store';

export function SleepRespirationRateSettings() {
  const stored = useSleepRespiratoryRateContext(({ data }) => data.respiratoryRateMonitoring);
  const { setRespiratoryRateMonitoringControl } = useSleepRespiratoryRateContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    stored,
    save: (monitoring) => setRespiratoryRateMonitoringControl(monitoring),
  });
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title="Freq. respiratória"
      text="Para você ter o histórico de frequência respiratória no aplicativo você precisa manter esta opção ativada. Esta função pode aumentar o consumo de bateria do relógio."
      onLeave={leave}
    >
      <CardWithToggle
        label="Freq. respiratória automática"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
    </SettingsScreen>
  );
}
