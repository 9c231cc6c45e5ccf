import { AppearanceModal, ModalEvaluation } from '@/components';
import { LightModeFeatureAnnouncementModal } from './LightModeFeatureAnnouncementModal';
import { ModalNewFirmwareAvailable } from './ModalNewFirmwareAvailable';
import { useDialogsAtFocus } from './useDialogsAtFocus';
import { useFirmwareOffer } from './useFirmwareOffer';

/** The dialogs that come by themselves, one at a time. */
export function HomeDialogs() {
  const { rating, announcement, appearance } = useDialogsAtFocus();
  const firmwareOffer = useFirmwareOffer();
  return (
    <>
      <ModalEvaluation {...rating} />
      <ModalNewFirmwareAvailable {...firmwareOffer} />
      <LightModeFeatureAnnouncementModal {...announcement} />
      <AppearanceModal {...appearance} />
    </>
  );
}
