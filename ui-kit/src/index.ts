// The one door to the kit's components. Its ground (theme, texts, dates) has a door of its own, ui-kit/base.
export {
  addOpacityToHexColor,
  BASE_WIDTH,
  BrevanoAppProvider,
  pixelToDP,
  pixelToDPCeil,
  pixelToDPFloor,
  pixelToDPRound,
  useBrevanoAppContext,
} from './base';
export * from './cards';
export * from './charts';
export { constants } from './constants';
export * from './core';
export * from './healthCards';
