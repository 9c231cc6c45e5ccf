// The kit's ground: what its components, and the app's own, are built from.
export { addOpacityToHexColor, readableOn } from './color';
export { Drawing, type VectorDrawing } from './Drawing';
export { dayjs, formatSecondsToHourFormat } from './dates';
export { GestureRoot } from './GestureRoot';
export { hideKeyboard } from './hideKeyboard';
export { DAYS_OF_WEEK, Days, HISTORY_SETTINGS, HistoryType, MONTH_OF_YEAR, Months } from './history';
export { APP, type AppBrand, BrevanoAppProvider, useBrevanoAppContext } from './identity';
export { KeyboardSpacer } from './KeyboardSpacer';
export { Modal } from './Modal';
export { OnTop, useIsWindowOpen } from './OnTop';
export { Pressable } from './Pressable';
export { removeAccents } from './removeAccents';
export {
  BASE_WIDTH,
  isScreenWidthLessThan,
  pixelToDP,
  pixelToDPCeil,
  pixelToDPFloor,
  pixelToDPRound,
} from './sizing';
export { system } from './system';
export { Text } from './Text';
export { TextInput } from './TextInput';
export { Toggle, type ToggleProps } from './Toggle';
export { Touchable, type TouchableProps } from './Touchable';
export { type PaletteKey, type Theme, ThemeProvider, type TypographyKey, useStyles, useTheme } from './theme';
