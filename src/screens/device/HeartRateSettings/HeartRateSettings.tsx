/*
 * Switches the automatic reading of the heart rate on or off. The switch is the whole of what is
 * edited, the schedule is fixed.
 */
import { CardWithToggle, SettingsScreen, useEditedSetting, useGoBackIfDisconnected } from '@/components';
import { useHeartRateMonitoringContext } from '@/container';
import { actionsOf } from '@/core/store';

export function HeartRateSettings() {
  const enabled = useHeartRateMonitoringContext(({ data }) => data.monitoringEnabled);
  const { setHeartRateAutomaticCheck } = useHeartRateMonitoringContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    stored: { enabled },
    // The span from 00:00 to 23:59 and the 5 match the text below, which promises a reading every
    // 5 minutes around the clock. Change them together.
    save: (monitoring) => setHeartRateAutomaticCheck(monitoring.enabled, '00:00', '23:59', 5),
  });
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title="Batimentos"
      text="Para você ter o histórico de batimento no aplicativo você precisa manter esta opção ativada. O relógio vai ler seus batimentos com um intervalo de 5 min e 24h por dia. Esta função pode aumentar o consumo de bateria do relógio."
      onLeave={leave}
    >
      <CardWithToggle
        label="Batimento automático"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
    </SettingsScreen>
  );
}
