// The one door to the kit's components. Its ground (theme, texts, dates) has a door of its own, ui-kit/base.
// Bundles don't hold this file: scripts/directKitImports.js leads every import to the component's own one.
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
export { constants } from './constants';
export * from './core';
