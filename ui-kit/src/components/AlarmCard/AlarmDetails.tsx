/*
 * Renders the editable settings of an open card: the repeat days first, then the optional blocks
 * in the order the owner lists them. Days and a free name are edited in place and reported
 * directly. The other settings appear as buttons that only ask for a dialog through onOpen; the
 * parent renders that dialog, and the saved value returns as a prop.
 */
import { Fragment } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoCardWithButton } from '../ListCards/BrevanoCardWithButton';
import {
  BrevanoWeekDayCirclesPicker,
  type RepeatDays,
} from '../WeekDayCirclesPicker/BrevanoWeekDayCirclesPicker';
import { AlarmNameField } from './AlarmNameField';
import type { FixedAlarmTypeInfo } from './AlarmNameModal';
import { BrevanoAlarmCardOptionalContentItem } from './BrevanoAlarmCardOptionalContentItem';
import { formatSnoozeRepeat } from './formatSnoozeRepeat';

/**
 * These serve as the keys of the blocks below, so a new optional item needs a block under its own
 * key.
 */
const { FIXED_NAME, CUSTOM_NAME, SNOOZE } = BrevanoAlarmCardOptionalContentItem;

/** The settings that a dialog is opened for. */
export type AlarmDialog = 'time' | 'name' | 'snoozeRepeat' | 'snoozeDuration';

export type AlarmDetailsProps = {
  repeat: RepeatDays;
  onChangeRepeat: (repeat: RepeatDays) => void;
  /** What the watch has besides, in the order to show it. */
  optionalCardItems: BrevanoAlarmCardOptionalContentItem[];
  /**
   * Matched against the type codes in fixedAlarmTypeInfoList. A code that isn't in the list gives
   * the button no value.
   */
  fixedAlarmType?: number;
  fixedAlarmTypeInfoList: FixedAlarmTypeInfo[];
  fixedNameCardIcon?: ImageSourcePropType;
  /**
   * Only the starting text: AlarmNameField keeps what is typed in its own state until it is
   * unmounted.
   */
  customAlarmName?: string;
  onChangeCustomAlarmName?: (name: string) => void;
  customNameCardIcon?: ImageSourcePropType;
  /**
   * Both undefined and 0 mean that the alarm doesn't snooze.
   */
  snoozeRepeat?: number;
  snoozeRepeatCardIcon?: ImageSourcePropType;
  /** In minutes. */
  snoozeDuration?: number;
  snoozeIntervalCardIcon?: ImageSourcePropType;
  /**
   * Never called with 'time' from here, since the time is pressed in the header.
   */
  onOpen: (dialog: AlarmDialog) => void;
};

/** What an opened alarm card shows to be edited. */
export function AlarmDetails({
  repeat,
  onChangeRepeat,
  optionalCardItems,
  fixedAlarmType,
  fixedAlarmTypeInfoList,
  fixedNameCardIcon,
  customAlarmName,
  onChangeCustomAlarmName,
  customNameCardIcon,
  snoozeRepeat,
  snoozeRepeatCardIcon,
  snoozeDuration,
  snoozeIntervalCardIcon,
  onOpen,
}: AlarmDetailsProps) {
  const styles = useStyles(detailsStyles);
  // Without a repetition the interval means nothing, so its card is darkened and gets no onPress.
  // With 2 repetitions it opens its dialog.
  const isSnoozing = !!snoozeRepeat;
  // All blocks are created as elements, but only those named in optionalCardItems are mounted. The
  // item is also the React key, so it should be listed once. A duration of 10 reads '10 min';
  // without one, or with 0, the card is given false as its value.
  const blocks = {
    [FIXED_NAME]: (
      <BrevanoCardWithButton
        {...CARD_LOOK}
        label="Nome"
        iconSource={fixedNameCardIcon}
        value={fixedAlarmTypeInfoList.find(({ type }) => type === fixedAlarmType)?.name}
        onPress={() => onOpen('name')}
      />
    ),
    [CUSTOM_NAME]: (
      <View>
        <Text style={styles.title}>Nome do alarme:</Text>
        <AlarmNameField
          initialName={customAlarmName}
          onChange={onChangeCustomAlarmName}
          icon={customNameCardIcon}
        />
      </View>
    ),
    [SNOOZE]: (
      <View style={styles.block}>
        <Text style={styles.title}>Modo soneca:</Text>
        <BrevanoCardWithButton
          {...CARD_LOOK}
          label="Repetição"
          iconSource={snoozeRepeatCardIcon}
          value={formatSnoozeRepeat(snoozeRepeat)}
          onPress={() => onOpen('snoozeRepeat')}
        />
        <BrevanoCardWithButton
          {...CARD_LOOK}
          label="Intervalo"
          iconSource={snoozeIntervalCardIcon}
          value={!!snoozeDuration && `${snoozeDuration} min`}
          onPress={isSnoozing ? () => onOpen('snoozeDuration') : undefined}
          darkenCard={!isSnoozing}
          disableButtonClickEffect={!isSnoozing}
        />
      </View>
    ),
  };
  // The fade runs on mounting, so it plays each time the card is opened, because the card mounts
  // these details only while it is expanded.
  return (
    <Animated.View entering={FadeIn} style={styles.details}>
      <View style={styles.block}>
        <Text style={styles.title}>Dias de repetição:</Text>
        <BrevanoWeekDayCirclesPicker selectedDays={repeat} setSelectedDays={onChangeRepeat} />
      </View>
      {optionalCardItems.map((item) => (
        <Fragment key={item}>{blocks[item]}</Fragment>
      ))}
    </Animated.View>
  );
}

/**
 * Shared by the three buttons. The const assertion keeps the literal types, such as 'normal'
 * instead of string, that the card's props can be checked against.
 */
const CARD_LOOK = {
  imageSize: 'normal',
  backgroundColor: 'surface2',
  buttonBackgroundColor: 'surface3',
} as const;

const detailsStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    details: { gap: pixelToDP(24), marginTop: pixelToDP(24), marginBottom: pixelToDP(24) },
    block: { gap: pixelToDP(16) },
    title: typography.h3,
  });
