/*
 * Decides which dialog greets a user who comes to the home screen. Each gain of focus runs welcome
 * once, which takes one of two ways: the light theme announcement if it is owed, or else a check
 * for a rating. Both wait on a timer before anything shows. The announcement can lead on to the
 * appearance dialog, and the hook returns ready props for all three.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsWindowOpen } from 'ui-kit/base';
import { useEvaluationContext, useOrvalenThemeContext, useWatchInfoContext } from '@/container';
import { SYNC_STATUS } from '@/core/constants/sync';
import { useTimers } from '@/core/timers';
import { useIsConnected } from '@/watch/useIsConnected';

const TIME_AFTER_FOCUS = 1500;
/** Until the announcement has slid away. */
const ANNOUNCEMENT_CLOSES = 500;

/** Who comes to the home screen is told of the light theme if that is owed to him, or else may be asked for a rating. */
export function useDialogsAtFocus() {
  const isFocused = useIsFocused();
  const isWindowOpen = useIsWindowOpen();
  const isConnected = useIsConnected();
  const hasSynced = useWatchInfoContext(({ data }) => data.syncStatus === SYNC_STATUS.COMPLETED);
  const theme = useOrvalenThemeContext();
  const evaluation = useEvaluationContext();
  const timers = useTimers();
  const [isRatingVisible, setIsRatingVisible] = useState(false);
  const [isAnnouncementDue, setIsAnnouncementDue] = useState(false);
  const [isAppearanceVisible, setIsAppearanceVisible] = useState(false);
  const isAnnouncementOwed = theme.data.shouldShowLightModeFeatureAnnouncement;

  // Runs when the timer ends, not when it is set. As an effect event it sees the values of the
  // latest render, so a user who has left by then, or who has another window open, isn't asked.
  // The permission to ask is a ref and is likewise read only now.
  const askForRating = useEffectEvent(() => {
    const mayAsk = evaluation.data.enableEvaluationModal.current;
    if (mayAsk && isFocused && !isWindowOpen && hasSynced && isConnected) setIsRatingVisible(true);
  });

  // The early return keeps the rating out of a visit that owes the announcement: the evaluation
  // isn't even checked then.
  const welcome = useEffectEvent(() => {
    if (isAnnouncementOwed) return timers.after(TIME_AFTER_FOCUS, () => setIsAnnouncementDue(true));
    evaluation.actions.checkEnableShowModal();
    timers.after(TIME_AFTER_FOCUS, askForRating);
  });

  // Focus is the only dependency, so a sync or a connection that changes during the visit doesn't
  // start the wait again.
  useEffect(() => {
    if (isFocused) welcome();
  }, [isFocused]);

  // The announcement needs both its timer and the store's flag, so it goes away as soon as the
  // store no longer owes it, without a local reset.
  return {
    rating: { visible: isRatingVisible, onClose: () => setIsRatingVisible(false) },
    announcement: {
      isVisible: isAnnouncementDue && isAnnouncementOwed,
      closeCallback: theme.actions.disableLightModeFeatureAnnouncement,
      openAppearanceModal: () => timers.after(ANNOUNCEMENT_CLOSES, () => setIsAppearanceVisible(true)),
    },
    appearance: { isVisible: isAppearanceVisible, closeCallback: () => setIsAppearanceVisible(false) },
  };
}
