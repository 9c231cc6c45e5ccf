/*
 * Shows the watch's alarms as cards, or a picture when there are none, with a button below to
 * create one. The rows and what can be done to them come from `useEditedAlarms`; each card only
 * reports a change under its row's key, and the changed rows come back as props. Edits are saved
 * through `leave`, which is why every way back that this screen handles itself is given that
 * function. The paired model decides how many alarms fit and which extra fields a card has.
 */
import { useEffect, useRef } from 'react';
import { Image, type ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import {
  MainBackgroundContainer,
  MainHeader,
  StyledScrollView,
  useBlockBackButtonOnFocus,
  useGoBackIfDisconnected,
} from '@/components';
import { GreyText2, H2 } from '@/components/screen/texts';
import { OnceKnown } from '@/components/settings/OnceKnown';
import { usePairingContext, useReminderContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import { AlarmCard } from './AlarmCard';
import { ALARM_INFO_BY_DEVICE, IDO_ALARM_TYPES } from './alarmModels';
import { CreateAlarm } from './CreateAlarm';
import { useEditedAlarms } from './useEditedAlarms';
import { convertLibTypeToWeekString, convertWeekStringToLibType } from './weekString';

export function Reminder() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // Should the model have no entry, a limit of 0 makes the list count as full, so the button shows
  // the notice instead of the time picker.
  const { maxAlarms = 0, optionalContentItems } = ALARM_INFO_BY_DEVICE.get(model) ?? {};
  // `rows` comes without the deleted ones, so a deletion makes room under the limit at once, even
  // while it can still be undone.
  const { rows, createAlarm, changeAlarm, deleteAlarm, leave } = useEditedAlarms();
  const areKnown = useReminderContext(({ data }) => data.areAlarmsKnown);
  const { learnAlarms } = useReminderContext(actionsOf);
  // The same `leave` as on the header's button, so that both ways back save.
  useBlockBackButtonOnFocus(leave);
  useGoBackIfDisconnected();

  const scrollView = useRef<ScrollView>(null);
  // New alarms are appended, so the last new row is the one at the end of the list. Its key is
  // fixed when it is created: a fourth alarm made for 07:30 stays "3 7:30" even if its time is
  // changed.
  const newest = rows.findLast(({ isNew }) => isNew)?.key;
  // Depends on the key alone, so editing a card doesn't make the list jump. The effect runs once
  // the new card is rendered, when there is an end to scroll to.
  useEffect(() => {
    if (newest) scrollView.current?.scrollToEnd();
  }, [newest]);

  // The cards speak in booleans and day objects, the alarms in 1 or 0 and a string of seven
  // digits, so the callbacks convert on the way back. Snoozing changes two fields together: 3
  // repeats with no duration yet get a duration of 5, an existing 10 stays, and 0 repeats set the
  // duration to 0 as well.
  return (
    <MainBackgroundContainer>
      <MainHeader title={DEVICE.REMINDER.LABEL} showBackButton showHelpButton onBackButtonPress={leave} />
      <OnceKnown isKnown={areKnown} ask={learnAlarms}>
        {rows.length === 0 ? (
          <NoAlarm maxAlarms={maxAlarms} />
        ) : (
          <StyledScrollView ref={scrollView} gap={16} paddingBottom={16} showsVerticalScrollIndicator={false}>
            <GreyText2>
              {`Você pode configurar até ${maxAlarms} alarmes. Para salvar as alterações, toque no botão de voltar. Caso queira excluir um lembrete, arraste o card para a esquerda.`}
            </GreyText2>
            {rows.map(({ key, alarm, isNew }) => (
              <AlarmCard
                key={key}
                enabled={Boolean(alarm.enable)}
                hour={alarm.hour}
                minute={alarm.minute}
                repeat={convertWeekStringToLibType(alarm.repeat)}
                fixedAlarmType={alarm.type}
                fixedAlarmTypeInfoList={IDO_ALARM_TYPES}
                customAlarmName={alarm.alarmName}
                snoozeRepeat={alarm.snoozeRepeat}
                snoozeDuration={alarm.snoozeDuration}
                optionalCardItems={optionalContentItems}
                initialIsExpanded={isNew}
                onChangeEnable={(isOn) => changeAlarm(key, { enable: isOn ? 1 : 0 })}
                onChangeTime={(hour, minute) => changeAlarm(key, { hour, minute })}
                onChangeRepeat={(days) => changeAlarm(key, { repeat: convertLibTypeToWeekString(days) })}
                onChangeFixedAlarmType={(type) => changeAlarm(key, { type })}
                onChangeCustomAlarmName={(alarmName) => changeAlarm(key, { alarmName })}
                onChangeSnoozeRepeat={(snoozeRepeat) =>
                  changeAlarm(key, {
                    snoozeRepeat,
                    snoozeDuration: snoozeRepeat && (alarm.snoozeDuration || 5),
                  })
                }
                onChangeSnoozeDuration={(snoozeDuration) => changeAlarm(key, { snoozeDuration })}
                onDelete={() => deleteAlarm(key)}
              />
            ))}
          </StyledScrollView>
        )}
        <View style={styles.footer}>
          <CreateAlarm isFull={rows.length >= maxAlarms} maxAlarms={maxAlarms} onCreate={createAlarm} />
        </View>
      </OnceKnown>
    </MainBackgroundContainer>
  );
}

/**
 * Also appears when the last alarm is deleted; undoing that brings the list back in its place.
 */
function NoAlarm({ maxAlarms }: { maxAlarms: number }) {
  const isLight = useTheme().type === 'light';
  return (
    <View style={styles.empty}>
      <Image
        source={isLight ? general.noAlarmLight : general.noAlarmDark}
        resizeMode="contain"
        style={styles.picture}
      />
      <H2 style={styles.centered}>Nenhum alarme criado</H2>
      <GreyText2 style={styles.centered}>
        {`Toque no botão abaixo para criar um novo alarme. Você pode configurar até ${maxAlarms} alarmes.`}
      </GreyText2>
    </View>
  );
}

/**
 * `flex: 1` lets the empty state fill the space above the footer, which keeps the button at the
 * bottom.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: pixelToDP(16) },
  picture: { width: pixelToDP(200), height: pixelToDP(200) },
  centered: { textAlign: 'center' },
  footer: { paddingVertical: pixelToDP(16) },
});
