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
      {/* A busy phone may call for both before either is drawn. */}
      <ModalEvaluation {...rating} visible={rating.visible && !firmwareOffer.isVisible} />
      <ModalNewFirmwareAvailable {...firmwareOffer} />
      <LightModeFeatureAnnouncementModal {...announcement} />
      <AppearanceModal {...appearance} />
    </>
  );
}
