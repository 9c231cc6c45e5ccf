/*
 * Puts together the alarm card: a header, settings that appear when it is expanded, and the
 * dialogs that edit single values. The alarm itself belongs to the owner, which gets each change
 * through a callback and passes new values back. The card's own state is limited to whether it is
 * expanded, which dialog is open and the date in the time picker. Header and settings open a
 * dialog by setting its name, and closing clears that name.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, dayjs, pixelToDP, type Theme, Touchable, useBrevanoAppContext, useStyles } from '../../base';
import { BrevanoDateTimePicker } from '../DateTimePicker/BrevanoDateTimePicker';
import { SwipeToDelete } from '../SwipeToDelete/SwipeToDelete';
import { formatTimeNumber } from '../WheelPicker/BrevanoTimeWheelPicker';
import { AlarmCardHeader } from './AlarmCardHeader';
import { AlarmDetails, type AlarmDetailsProps, type AlarmDialog } from './AlarmDetails';
import { AlarmNameModal } from './AlarmNameModal';
import { BrevanoAlarmCardOptionalContentItem } from './BrevanoAlarmCardOptionalContentItem';
import { SnoozeDurationModal } from './SnoozeDurationModal';
import { SnoozeRepeatModal } from './SnoozeRepeatModal';

const { upModalArrow, downModalArrow } = kitAssets.general;

/**
 * All settings of the details are optional here except the repeat days and their callback. onOpen
 * is left out because the card supplies it.
 */
export type BrevanoAlarmCardProps = Partial<Omit<AlarmDetailsProps, 'onOpen'>> &
  Pick<AlarmDetailsProps, 'repeat' | 'onChangeRepeat'> & {
    enabled: boolean;
    hour: number;
    minute: number;
    /**
     * Read on the first render only; afterwards the arrow button decides.
     */
    initialIsExpanded?: boolean;
    onChangeEnable: (isEnabled: boolean) => void;
    onChangeTime: (hour: number, minute: number) => void;
    onDelete: () => void;
    onChangeFixedAlarmType?: (type: number) => void;
    /** Gets no count for an alarm that doesn't snooze. */
    onChangeSnoozeRepeat?: (count?: number) => void;
    onChangeSnoozeDuration?: (minutes?: number) => void;
  };

/** An alarm of the watch. It opens to be edited, and is swiped to the left to be deleted. */
export function BrevanoAlarmCard({
  enabled,
  hour,
  minute,
  fixedAlarmTypeInfoList = [],
  optionalCardItems = [],
  initialIsExpanded = false,
  onChangeEnable,
  onChangeTime,
  onDelete,
  onChangeFixedAlarmType,
  onChangeSnoozeRepeat,
  onChangeSnoozeDuration,
  ...details
}: BrevanoAlarmCardProps) {
  const styles = useStyles(alarmCardStyles);
  // Given to both the swipe container and the card so that their corners match.
  const borderRadius = pixelToDP(useBrevanoAppContext() === APP.ORVALEN ? 16 : 8);
  const [isExpanded, setIsExpanded] = useState(initialIsExpanded);
  // Holds a single name, so two dialogs can't be open at once; undefined means none.
  const [openDialog, setOpenDialog] = useState<AlarmDialog>();
  // The picker works on a whole date, so the time is set on today with seconds cleared. Only hours
  // and minutes are ever reported.
  const [dialogDate, setDialogDate] = useState(() =>
    dayjs().startOf('day').hour(hour).minute(minute).toDate(),
  );

  // 7 and 5 become '07:05'. The summary of the days relies on the two digits when it compares
  // times as text.
  const time = [hour, minute].map(formatTimeNumber).join(':');
  // An open card can't be deleted. The same object goes to the swipe and to the header, so gesture
  // and screen reader action appear and vanish together.
  const deletion = isExpanded ? undefined : { name: `Excluir alarme das ${time}`, onDelete };
  const closeDialog = () => setOpenDialog(undefined);
  // The props shared by the choice dialogs. The time picker is wired by hand because it cancels
  // and confirms through separate callbacks.
  const dialog = (name: AlarmDialog) => ({ isVisible: openDialog === name, closeCallback: closeDialog });
  return (
    <SwipeToDelete testID="brevano-alarm-card" deletion={deletion} borderRadius={borderRadius}>
      <View style={[styles.card, { borderRadius }]}>
        <AlarmCardHeader
          time={time}
          isEnabled={enabled}
          repeat={isExpanded ? undefined : details.repeat}
          name={
            !isExpanded && optionalCardItems.includes(BrevanoAlarmCardOptionalContentItem.CUSTOM_NAME)
              ? (details.customAlarmName ?? '')
              : undefined
          }
          deletion={deletion}
          onPressTime={() => setOpenDialog('time')}
          onChangeEnable={onChangeEnable}
        />
        {isExpanded && (
          <AlarmDetails
            {...details}
            fixedAlarmTypeInfoList={fixedAlarmTypeInfoList}
            optionalCardItems={optionalCardItems}
            onOpen={setOpenDialog}
          />
        )}
        <Touchable
          aria-label={isExpanded ? 'Mostrar menos' : 'Mostrar mais'}
          aria-expanded={isExpanded}
          hitSlop={8}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.expandButton}
        >
          <Image source={isExpanded ? upModalArrow : downModalArrow} style={styles.arrow} />
        </Touchable>
      </View>

      <BrevanoDateTimePicker
        isVisible={openDialog === 'time'}
        date={dialogDate}
        onChange={setDialogDate}
        onCancel={closeDialog}
        onConfirm={(date) => {
          closeDialog();
          setDialogDate(date);
          // Takes the hours and minutes from the confirmed date itself, as the state set just
          // before still has its old value in this render.
          onChangeTime(date.getHours(), date.getMinutes());
        }}
      />
      <AlarmNameModal
        {...dialog('name')}
        initialFixedAlarmType={details.fixedAlarmType}
        fixedAlarmTypeInfoList={fixedAlarmTypeInfoList}
        onChangeType={onChangeFixedAlarmType}
      />
      <SnoozeRepeatModal
        {...dialog('snoozeRepeat')}
        snoozeRepeat={details.snoozeRepeat}
        setSnoozeRepeat={onChangeSnoozeRepeat}
      />
      <SnoozeDurationModal
        {...dialog('snoozeDuration')}
        snoozeInterval={details.snoozeDuration}
        setSnoozeInterval={onChangeSnoozeDuration}
      />
    </SwipeToDelete>
  );
}

/**
 * The button lies over the bottom of the card without taking up room, so the content has to leave
 * space. The details end 24 + 16 = 40 above the edge, and the button reaches up to 8 + 28 = 36. It
 * is larger than its arrow to be easier to hit.
 */
const alarmCardStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    card: { padding: pixelToDP(16), backgroundColor: palette.surface1 },
    expandButton: {
      position: 'absolute',
      bottom: pixelToDP(8),
      alignSelf: 'center',
      width: pixelToDP(80),
      height: pixelToDP(28),
      alignItems: 'center',
      justifyContent: 'flex-end',
    },
    arrow: { width: pixelToDP(48), height: pixelToDP(12) },
  });
