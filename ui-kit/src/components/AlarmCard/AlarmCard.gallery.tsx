/*
 * Shows alarm cards in their main states, followed by the three choice dialogs by themselves. Each
 * card sits in a small owner that keeps the alarm in state: the card reports a change, the owner
 * merges it, and the new values come back as props. The kinds of alarm are shared by the cards and
 * the name dialog. The dialogs get their visibility and their closing from OpenableExample and
 * have no handler for a saved choice.
 */
import { useState } from 'react';
import { kitAssets } from '../../assets';
import { Example, OpenableExample } from '../../gallery/Example';
import { AlarmNameModal } from './AlarmNameModal';
import { BrevanoAlarmCard, type BrevanoAlarmCardProps } from './BrevanoAlarmCard';
import { BrevanoAlarmCardOptionalContentItem } from './BrevanoAlarmCardOptionalContentItem';
import { SnoozeDurationModal } from './SnoozeDurationModal';
import { SnoozeRepeatModal } from './SnoozeRepeatModal';

const { iconGoalRecoveryTime, pencilDark, sleepZzz } = kitAssets.general;
const { FIXED_NAME, CUSTOM_NAME, SNOOZE } = BrevanoAlarmCardOptionalContentItem;

/**
 * Shared by all cards as the starting repeat, so it is copied with a spread to switch days on and
 * is never changed itself.
 */
const NO_DAY = {
  sunday: false,
  monday: false,
  tuesday: false,
  wednesday: false,
  thursday: false,
  friday: false,
  saturday: false,
};

/**
 * The position in the list becomes the code: 'Acordar' is 0 and 'Medicação' is 3, which is what
 * fixedAlarmType={3} shows below.
 */
const KINDS = ['Acordar', 'Dormir', 'Exercitar', 'Medicação', 'Reunião', 'Festa', 'Jantar'].map(
  (name, type) => ({
    name,
    type,
  }),
);

/**
 * Its props are only the starting values: useState reads them on the first render, and start is
 * spread last so that it wins over the defaults.
 */
function Alarm(start: Partial<BrevanoAlarmCardProps>) {
  const [alarm, setAlarm] = useState({ enabled: true, hour: 7, minute: 5, repeat: NO_DAY, ...start });
  // Merges into the alarm of the current render, which is why hour and minute arrive together in
  // one change. Deleting only switches the alarm off, so the example stays on the page.
  const change = (changes: Partial<BrevanoAlarmCardProps>) => setAlarm({ ...alarm, ...changes });
  return (
    <BrevanoAlarmCard
      {...alarm}
      fixedAlarmTypeInfoList={KINDS}
      fixedNameCardIcon={iconGoalRecoveryTime}
      customNameCardIcon={pencilDark}
      snoozeRepeatCardIcon={iconGoalRecoveryTime}
      snoozeIntervalCardIcon={sleepZzz}
      onChangeEnable={(enabled) => change({ enabled })}
      onChangeTime={(hour, minute) => change({ hour, minute })}
      onChangeRepeat={(repeat) => change({ repeat })}
      onChangeFixedAlarmType={(fixedAlarmType) => change({ fixedAlarmType })}
      onChangeCustomAlarmName={(customAlarmName) => change({ customAlarmName })}
      onChangeSnoozeRepeat={(snoozeRepeat) => change({ snoozeRepeat })}
      onChangeSnoozeDuration={(snoozeDuration) => change({ snoozeDuration })}
      onDelete={() => change({ enabled: false })}
    />
  );
}

export default function AlarmCardGallery() {
  return (
    <>
      <Example name="Closed: swipe it to the left">
        <Alarm />
        <Alarm enabled={false} repeat={{ ...NO_DAY, monday: true, wednesday: true, saturday: true }} />
        <Alarm customAlarmName="Remédio da pressão da vovó" optionalCardItems={[CUSTOM_NAME, SNOOZE]} />
      </Example>
      <Example name="Open, with a name from a list">
        <Alarm initialIsExpanded optionalCardItems={[FIXED_NAME]} fixedAlarmType={3} />
      </Example>
      <Example name="Open, with a free name and snooze">
        <Alarm initialIsExpanded optionalCardItems={[CUSTOM_NAME, SNOOZE]} />
      </Example>
      <OpenableExample name="Name">
        {(isVisible, close) => (
          <AlarmNameModal
            isVisible={isVisible}
            closeCallback={close}
            fixedAlarmTypeInfoList={KINDS}
            initialFixedAlarmType={1}
          />
        )}
      </OpenableExample>
      <OpenableExample name="Snooze repetition">
        {(isVisible, close) => <SnoozeRepeatModal isVisible={isVisible} closeCallback={close} />}
      </OpenableExample>
      <OpenableExample name="Snooze interval">
        {(isVisible, close) => (
          <SnoozeDurationModal isVisible={isVisible} closeCallback={close} snoozeInterval={10} />
        )}
      </OpenableExample>
    </>
  );
}
