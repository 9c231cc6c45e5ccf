/*
 * Shows the highest heart rate with the zones that follow from it, and lets the user switch its
 * notification on or off. The rate itself is not edited here: the text leads to the profile, where
 * the age can be changed.
 */
import { useNavigation } from '@react-navigation/native';
import { general } from '@/assetsV2/general';
import { CardWithButton, CardWithToggle, SettingsScreen, useEditedSetting } from '@/components';
import { GreyText2, LinkText2 } from '@/components/screen/texts';
import { useHeartRateMonitoringContext } from '@/container';
import { actionsOf } from '@/core/store';
import { HeartRateZones } from './HeartRateZones';
import { zonesOf } from './zonesOf';

export function MaxActivityHeartRate() {
  const navigation = useNavigation();
  const enabled = useHeartRateMonitoringContext(({ data }) => data.maxActivityHeartRateEnabled);
  // Kept out of the edited setting, so a new value in the store shows at once, along with its
  // zones.
  const max = useHeartRateMonitoringContext(({ data }) => data.maxActivityHeartRateValue);
  const { setMaxActivityHeartRate } = useHeartRateMonitoringContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    stored: { enabled },
    // Only the switch is passed on, never the rate.
    save: (alert) => setMaxActivityHeartRate(alert.enabled),
  });
  // Used twice: as ranges beside the bar and as summaries, one to a line, at the end. For 190 the
  // first zone has the range 171-190 and a summary that starts with 'Zona 5 (90%-100%'.
  const zones = zonesOf(max);

  // Switching the notification off darkens the card of the rate but leaves the zones, which hold
  // without it.
  return (
    <SettingsScreen
      title="Batimento máximo"
      text={
        <>
          O batimento máximo é calculado automaticamente com base na sua idade. Para ajustar,{' '}
          <LinkText2 onPress={() => navigation.navigate('HomeStack', { screen: 'Profile' })}>
            toque aqui
          </LinkText2>{' '}
          e modifique sua idade em seu perfil ou na configuração abaixo. Com a notificação ativa você será
          notificado quando atingir seu batimento máximo configurado.
        </>
      }
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar notificação"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
      <HeartRateZones zones={zones} />
      <CardWithButton
        label="Batimento máximo"
        iconSource={general.heartRate}
        value={max}
        darkenCard={!edited.enabled}
        disableButtonClickEffect
      />
      <GreyText2>
        Para calcular o seu batimento máximo faça 220 menos sua idade. Ex.: Se você tiver 25 anos, seu
        batimento máximo deve ser 195 bpm.
      </GreyText2>
      <GreyText2>Para estar dentro de cada zona de batimentos, siga os percentuais abaixo:</GreyText2>
      <GreyText2>{zones.map(({ summary }) => summary).join('\n')}</GreyText2>
    </SettingsScreen>
  );
}
