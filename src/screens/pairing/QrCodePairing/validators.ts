import { DEVICE_MODELS } from '@/core/constants/deviceModels';
import { LANDING_PAGES, QR_CODE_PAGE } from '@/core/constants/landingPages';
import { GenericMapWithDefault } from '@/core/GenericMapWithDefault';

/** Whether there is a Bluetooth address anywhere in the text. */
export const validateMacAddress = (text: string) => /[\da-f]{2}(:[\da-f]{2}){5}/i.test(text);

/** A watch's code leads to its vendor's page, with the watch's address in the query. */
const addressIn = (landingPage: string, parameter: string) => (code: string) => {
  const address = code.startsWith(landingPage) && new URL(code).searchParams.get(parameter);
  return address && validateMacAddress(address) ? address : undefined;
};

const READERS = { IDO: addressIn(LANDING_PAGES.IDO, 'm'), UTERT: addressIn(LANDING_PAGES.UTERT, 'MAC') };

export const VALIDATORS_BY_DEVICE = new GenericMapWithDefault({
  extractKey: ({ watch }) => watch,
  values: DEVICE_MODELS.flatMap((watch) => {
    const page = QR_CODE_PAGE[watch];
    return page ? { watch, getMacAddress: READERS[page] } : [];
  }),
});
