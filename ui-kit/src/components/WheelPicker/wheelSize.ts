import { pixelToDP } from '../../base';

/** The size of the rows of every wheel that an app shows. */
export const WHEEL_SIZE = { itemHeight: pixelToDP(28), itemFontSize: pixelToDP(20) };
