/*
 * Gives pictures as image sources, three in one default object and the others by name; each
 * `require` runs when this module is first imported.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * The bundler finds a picture by the literal path in `require`, so a path cannot be put together
 * at run time.
 */
const watchFaceEmptyImages = {
  kovaGPSEmpty: require('./kovaGPSEmpty.png') as ImageSourcePropType,
  tarnEmpty: require('./tarnEmpty.png') as ImageSourcePropType,
  arrowBack: require('./arrowBack.png') as ImageSourcePropType,
};
export default watchFaceEmptyImages;

/**
 * `require` gives `any`: the annotation names the type but checks nothing.
 */
export const initMapMarker: ImageSourcePropType = require('./initMapMarker.png');
export const endMapMarker: ImageSourcePropType = require('./endMapMarker.png');
export const okModal: ImageSourcePropType = require('./okModal.png');
export const errorModal: ImageSourcePropType = require('./errorModal.png');
export const iconCheck: ImageSourcePropType = require('./iconCheck.png');
export const grupo4421: ImageSourcePropType = require('./grupo4421.png');
export const grupo4421off: ImageSourcePropType = require('./grupo4421off.png');
export const flip: ImageSourcePropType = require('./flip.png');
export const grupo4420: ImageSourcePropType = require('./grupo4420.png');
