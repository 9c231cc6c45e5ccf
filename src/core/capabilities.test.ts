/*
 * Checks which features each watch model is given, first by single samples and then by holding the
 * GPS cards against the separate table of GPS data types.
 */
import { checkFeatureByDevice, DEVICE } from './capabilities';
import { DEVICE_MODEL, DEVICE_MODELS, SMART_WATCH_AGPS_TYPE } from './constants/deviceModels';

const { KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO, KOVA_GPS, SELA_GPS, NONE } = DEVICE_MODEL;

// The titles are written out instead of taken from DEVICE, so a changed label fails here too.
it.each([
  [KOVA_VESK, 'Oxigenação automática', true],
  [KOVA_VESK_GPS, 'Oxigenação automática', false],
  // A blank at the end makes another feature.
  [KOVA_VESK_PIRO, 'Localizar telefone ', true],
  [KOVA_VESK_PIRO, 'Localizar telefone', false],
  [KOVA_GPS, 'Não perturbe', true],
  [KOVA_GPS, 'Não perturbe ', false],
  [SELA_GPS, 'blood_preasure', true],
  // Without a watch there is what every watch has.
  [NONE, 'Notificações', true],
  ['null', 'Notificações', true],
  [NONE, 'Alarme', false],
])('on %p the feature "%s" is there: %p', (model, feature, expected) => {
  expect(checkFeatureByDevice(model, feature)).toBe(expected);
});

it.each([
  [DEVICE.AGPS_UPDATE.LABEL, 'agps'],
  [DEVICE.EPO_GPS_UPDATE.LABEL, 'epo'],
])('has the card "%s" for the models that take that kind of GPS data', (feature, type) => {
  // Both sides filter the same list, so their order agrees, and a model entered in only one of the
  // two tables fails the test.
  expect(DEVICE_MODELS.filter((model) => checkFeatureByDevice(model, feature))).toEqual(
    DEVICE_MODELS.filter((model) => SMART_WATCH_AGPS_TYPE[model] === type),
  );
});
