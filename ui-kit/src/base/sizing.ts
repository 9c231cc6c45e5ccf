import { Dimensions } from 'react-native';

/** The width, in points, of the design that every length is taken from. */
export const BASE_WIDTH = 390;

/** A design length in points of this screen. */
export const pixelToDP = (value: number) => (value * Dimensions.get('window').width) / BASE_WIDTH;

export const pixelToDPRound = (value: number) => Math.round(pixelToDP(value));
export const pixelToDPFloor = (value: number) => Math.floor(pixelToDP(value));
export const pixelToDPCeil = (value: number) => Math.ceil(pixelToDP(value));

/** Whether this screen is narrower than `width` points. */
export const isScreenWidthLessThan = (width: number) => Dimensions.get('window').width < width;
