// The components and hooks that screens share, under the names that the screens use.

export {
  BrevanoActivityHeader as ActivityHeader,
  BrevanoAnnualHorizontalArrowPicker as AnnualHorizontalArrowPicker,
  BrevanoAvatar as Avatar,
  BrevanoAvatarPicker as AvatarPicker,
  BrevanoBaseModalParagraph as BaseModalParagraph,
  BrevanoButtonCard as ButtonCard,
  BrevanoCardInfoButton as ButtonCardInfo,
  BrevanoCardWithButton as CardWithButton,
  BrevanoCardWithRadioBtn as CardWithRadioBtn,
  BrevanoCardWithToggle as CardWithToggle,
  BrevanoCheckbox as Checkbox,
  BrevanoClickableIcon as ClickableIcon,
  BrevanoConfirmationCodeInput as ConfirmationCodeInput,
  BrevanoDailyHorizontalArrowPicker as DailyHorizontalArrowPicker,
  BrevanoDateTimePicker as DateTimePicker,
  BrevanoDateTimePickerModeType as DateTimePickerModeType,
  BrevanoDetailButton as ButtonDetail,
  BrevanoDoubleButtonIconModal as DoubleButtonIconModal,
  BrevanoGoalHeartLineCard as ActivityGoalHeartLineCard,
  BrevanoGoalRunningCard as ActivityGoalCard,
  BrevanoHorizontalArrowPicker as HorizontalArrowPicker,
  BrevanoIconButton as IconButton,
  BrevanoLinePercentage as ActivityLinePercentage,
  BrevanoLoaderIcon as LoaderIcon,
  BrevanoMainBackgroundContainer as MainBackgroundContainer,
  BrevanoMainButton as MainButton,
  BrevanoMainPasswordInput as MainPasswordInput,
  BrevanoMainRow as MainRow,
  BrevanoMainTextInput as MainTextInput,
  BrevanoMainTooltip as MainTooltip,
  BrevanoMonthlyHorizontalArrowPicker as MonthlyHorizontalArrowPicker,
  BrevanoNoActivitiesBanner as NoActivitiesBanner,
  BrevanoPressableOpacity as PressableOpacity,
  BrevanoPressableShadowing as PressableShadowing,
  BrevanoProgressBar as ProgressBar,
  BrevanoRangedHorizontalRulerInfoPicker as RangedHorizontalRulerInfoPicker,
  BrevanoSearchInput as SearchInput,
  BrevanoSecondaryButton as SecondaryButton,
  BrevanoSegmentedButton as SegmentedButton,
  BrevanoSimpleCard as SimpleCard,
  BrevanoSimpleSkeleton as SimpleSkeleton,
  BrevanoSingleLineCardWithButton as SingleLineCardWithButton,
  BrevanoSingleRangedWheelPicker as SingleRangedWheelPicker,
  BrevanoStepRunningCard as ActivityHeaderRunning,
  BrevanoSvgContainer as SvgContainer,
  BrevanoTimedAnimatedInfoShow as TimedAnimatedInfoShow,
  BrevanoTimeline as Timeline,
  BrevanoTimeWheelPicker as TimeWheelPicker,
  BrevanoWeekDayCirclesPicker as WeekDayCirclesPicker,
  BrevanoWeeklyHorizontalArrowPicker as WeeklyHorizontalArrowPicker,
} from 'ui-kit';
export { Ball, SimpleChartTooltip } from 'ui-kit/health';
export { BrevanoErrorBoundary } from './BrevanoErrorBoundary';
export { Alert } from './controls/Alert';
export { FloatingButton } from './controls/FloatingButton';
export { PasswordValidator } from './controls/PasswordValidator';
export { ProgressButton as ButtonAnimated } from './controls/ProgressButton';
export { SectionSelect } from './controls/SectionSelect';
export { Tags } from './controls/Tags';
export { TextWithDot } from './controls/TextWithDot';
export { ActivitiesOnTheWatch } from './device/ActivitiesOnTheWatch';
export { AppearanceModal } from './dialogs/AppearanceModal';
export { BaseModal } from './dialogs/BaseModal';
export { CameraControlModal } from './dialogs/CameraControlModal';
export { ChoiceModal } from './dialogs/ChoiceModal';
export { ConfigureScreenModal } from './dialogs/ConfigureScreenModal';
export { ContactUsModal } from './dialogs/ContactUsModal';
export { GenericErrorModal } from './dialogs/GenericErrorModal';
export { ModalEvaluation } from './dialogs/ModalEvaluation';
export { PickerImageModal } from './dialogs/PickerImageModal';
export { ProgressModal } from './dialogs/ProgressModal';
export { RespiratoryRateInfoModal } from './dialogs/RespiratoryRateInfoModal';
export { SuccessPopup } from './dialogs/SuccessPopup';
export { ActionButtons } from './exercise/ActionButtons';
export { ActivitiesInfoGrid } from './exercise/ActivitiesInfoGrid';
export { ActivityActionButtons } from './exercise/ActivityActionButtons';
export { ActivityActionModal } from './exercise/ActivityActionModal';
export { ActivityCard } from './exercise/ActivityCard';
export { ActivityConnectionLostModal, useIsWatchAway } from './exercise/ActivityConnectionLostModal';
export { ActivityErrorModal } from './exercise/ActivityErrorModal';
export { ActivityInfo } from './exercise/ActivityInfo';
export { ActivitySpeedometer } from './exercise/ActivitySpeedometer';
export { CountdownScreen } from './exercise/CountdownScreen';
export { ExerciseCards, type ExerciseCardsProps, ExercisesMissing } from './exercise/ExerciseCards';
export { formatActivityPace } from './exercise/formatActivityPace';
export { GpsErrorModal } from './exercise/GpsErrorModal';
export { LiveValues } from './exercise/LiveValues';
export { mapPaddingOf, OrvalenNativeMap } from './exercise/OrvalenNativeMap';
export { type StartError, startErrorOf } from './exercise/startError';
export { useActivityData } from './exercise/useActivityData';
export { useDeleteExercise } from './exercise/useDeleteExercise';
export { useExerciseStart } from './exercise/useExerciseStart';
export { useFinishedExercise } from './exercise/useFinishedExercise';
export { usePausing } from './exercise/usePausing';
export { ActivityMonitorHomeCard } from './home/ActivityMonitorHomeCard';
export { CaloriesHomeCard } from './home/CaloriesHomeCard';
export { ExercisesHomeCard } from './home/ExercisesHomeCard';
export { HeartRateHomeCard } from './home/HeartRateHomeCard';
export { SleepHomeCard } from './home/SleepHomeCard';
export { SleepRespiratoryRateHomeCard } from './home/SleepRespiratoryRateHomeCard';
export { Spo2HomeCard } from './home/Spo2HomeCard';
export { StepsHomeCard } from './home/StepsHomeCard';
export { StressHomeCard } from './home/StressHomeCard';
export { useActivityGoals } from './home/useActivityGoals';
export { useGiveWay, useGoHome, useLeadOn } from './leaving/leadingOn';
export { useBlockBackButtonOnFocus } from './leaving/useBlockBackButtonOnFocus';
export { useCloseScreen } from './leaving/useCloseScreen';
export { useGoBackIfDisconnected } from './leaving/useGoBackIfDisconnected';
export { type RequestState, useRequest } from './leaving/useRequest';
export { useUnlessSyncing } from './leaving/useUnlessSyncing';
export { NotificationsComponent } from './notifications/NotificationsComponent';
export { DeviceItem } from './pairing/DeviceItem';
export { PairingDisconnectModal } from './pairing/PairingDisconnectModal';
export { PairingFixTips } from './pairing/PairingFixTips';
export { WatchDisconnectedModal } from './pairing/WatchDisconnectedModal';
export { BodyDataCards } from './profile/BodyDataCards';
export { bodyDataOf } from './profile/bodyDataOf';
export { GoalCards } from './profile/GoalCards';
export { NotificationCard } from './profile/NotificationCard';
export { SwipeableDelete } from './profile/SwipeableDelete';
export { useGoals } from './profile/useGoals';
export { useDeleteWithUndo } from './saving/useDeleteWithUndo';
export { useSaveOnLeaving } from './saving/useSaveOnLeaving';
export { LoaderOverlay, LoaderOverlay as Loader } from './screen/LoaderOverlay';
export { MainHeader } from './screen/MainHeader';
export { NoSafeAreaBackgroundContainer } from './screen/NoSafeAreaBackgroundContainer';
export { OnceSeen } from './screen/OnceSeen';
export { PermissionScreen } from './screen/PermissionScreen';
export { ProgressLines } from './screen/ProgressLines';
export { StyledScrollView } from './screen/StyledScrollView';
export { SettingsScreen, SettingsTitle, WhileOn } from './settings/SettingsScreen';
export { SortingScreen } from './settings/SortingScreen';
export {
  ChoiceCard,
  IntervalCard,
  PeriodCards,
  ReminderTimesCards,
  RepeatDays,
  TimeCard,
} from './settings/settingsCards';
export { useEditedSetting } from './settings/useEditedSetting';
export { ThemedStatusBar } from './ThemedStatusBar';
export { ModalDetail } from './training/ModalDetail';
export { SportPlanCard } from './training/SportPlanCard';
export { CustomWatchFacePreviewModal } from './updates/CustomWatchFacePreviewModal';
export { WatchFacePreviewErrorModal } from './updates/WatchFacePreviewErrorModal';
export { WatchFacePreviewModal } from './updates/WatchFacePreviewModal';
export { WatchFaceRow, WatchFaceRowSkeleton } from './updates/WatchFaceRow';
export { type TileShape, WatchFaceTile } from './updates/WatchFaceTile';
