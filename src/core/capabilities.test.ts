import { checkFeatureByDevice } from './capabilities';
import { DEVICE_MODEL } from './constants/deviceModels';

const { KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO, KOVA_GPS, SELA_GPS, NONE } = DEVICE_MODEL;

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
