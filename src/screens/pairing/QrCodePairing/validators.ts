import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { LANDING_PAGES } from '@/core/constants/landingPages';
import { GenericMapWithDefault } from '@/core/GenericMapWithDefault';

/** Whether there is a Bluetooth address anywhere in the text. */
export const validateMacAddress = (text: string) => /[\da-f]{2}(:[\da-f]{2}){5}/i.test(text);

/** A watch's code leads to its vendor's page, with the watch's address in the query. */
const addressIn = (landingPage: string, parameter: string) => (code: string) => {
  const address = code.startsWith(landingPage) && new URL(code).searchParams.get(parameter);
  return address && validateMacAddress(address) ? address : undefined;
};

const idoValidator = addressIn(LANDING_PAGES.IDO, 'm');

export const VALIDATORS_BY_DEVICE = new GenericMapWithDefault({
  extractKey: ({ watch }) => watch,
  values: [
    { watch: DEVICE_MODEL.KOVA_VESK, getMacAddress: idoValidator },
    { watch: DEVICE_MODEL.KOVA_VESK_GPS, getMacAddress: idoValidator },
    { watch: DEVICE_MODEL.KOVA_VESK_PIRO, getMacAddress: addressIn(LANDING_PAGES.UTERT, 'MAC') },
  ],
});
