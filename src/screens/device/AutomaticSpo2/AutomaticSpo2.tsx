/*
 * Screen for automatic blood oxygen measuring and, on watches that have it, an alert below a
 * chosen level. The controls form a chain: measuring opens the alert's switch, and the alert's
 * switch opens the choice of its level. They all change one edited copy, whose three values are
 * saved together.
 */
import { general } from '@/assetsV2/general';
import {
  CardWithToggle,
  ChoiceCard,
  SettingsScreen,
  SettingsTitle,
  useEditedSetting,
  WhileOn,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { useAutomaticSpo2MonitoringContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';

const TEXT =
  'Para você ter o histórico de oxigenação no aplicativo você precisa manter esta opção ativada. O relógio vai medir sua oxigenação com um intervalo de 5 min e 24h por dia. Esta função pode aumentar o consumo de bateria do relógio.';

const inPercent = (value: number) => `${value}%`;
/**
 * One list of numbers feeds both the value and its label: 85 becomes { value: 85, label: '85%' }.
 * The card's text uses the same inPercent, so it matches the option chosen.
 */
const THRESHOLDS = [75, 80, 85, 90].map((value) => ({ value, label: inPercent(value) }));

export function AutomaticSpo2() {
  const stored = useAutomaticSpo2MonitoringContext(({ data }) => data.automaticSpo2Monitoring);
  const { setAutomaticSpo2Monitoring } = useAutomaticSpo2MonitoringContext(actionsOf);
  // The trait names a lack, hence the negation. Without the alert its controls aren't rendered,
  // but its two values still go to save as they were stored.
  const hasAlert = !useTrait('lacksSpo2Alert');
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored,
    // The action takes its values by position: measuring, alert, level.
    save: ({ automaticSpo2Enabled, spo2AlertEnabled, spo2Value }) =>
      setAutomaticSpo2Monitoring(automaticSpo2Enabled, spo2AlertEnabled, spo2Value),
  });
  // Switching measuring off switches the alert off in the same edit, because the level's card
  // follows the alert's flag alone and would otherwise stay active. On, on, 90 becomes off, off,
  // 90; switching measuring on again gives on, off, 90, so the level is kept but the alert has to
  // be chosen anew.
  const { automaticSpo2Enabled, spo2AlertEnabled, spo2Value } = edited;

  return (
    <SettingsScreen title="Oxigenação Automática" text={TEXT} onLeave={leave}>
      <CardWithToggle
        label="Oxigenação automática"
        isOn={automaticSpo2Enabled}
        onPress={() =>
          edit(
            automaticSpo2Enabled
              ? { automaticSpo2Enabled: false, spo2AlertEnabled: false }
              : { automaticSpo2Enabled: true },
          )
        }
      />
      {hasAlert && (
        <>
          <WhileOn isOn={automaticSpo2Enabled} opacityWhileOff={0.2}>
            <SettingsTitle>Alerta de nível de oxigênio no sangue</SettingsTitle>
            <GreyText2>
              Você receberá um alerta quando o seu nível de oxigênio no sangue for inferior ao valor
              configurado.
            </GreyText2>
            <CardWithToggle
              label="Ativar alerta"
              isOn={spo2AlertEnabled}
              onPress={() => edit({ spo2AlertEnabled: !spo2AlertEnabled })}
            />
          </WhileOn>
          <WhileOn isOn={spo2AlertEnabled} opacityWhileOff={0.2}>
            <ChoiceCard
              label="Valor do alerta"
              title="Definir valor"
              iconSource={general.spo2IconSmall}
              imageSize="small"
              text={inPercent(spo2Value)}
              choices={THRESHOLDS}
              value={spo2Value}
              onSave={(value) => edit({ spo2Value: value })}
            />
          </WhileOn>
        </>
      )}
    </SettingsScreen>
  );
}
