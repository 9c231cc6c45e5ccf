import { BaseModal } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import type { FirmwareInfo } from '@/core/backend/Firmware';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';

const TITLE = 'Nova atualização disponível';

/** Their update is told file by file. */
const MODELS_WITH_FILES: (string | null)[] = [DEVICE_MODEL.KOVA_VESK, DEVICE_MODEL.KOVA_VESK_GPS];

type ModalNewFirmwareAvailableProps = {
  isVisible: boolean;
  closeCallback: () => void;
  onConfirmUpdate: () => void;
  firmware: Partial<FirmwareInfo>;
};

export function ModalNewFirmwareAvailable({
  onConfirmUpdate,
  firmware,
  ...frame
}: ModalNewFirmwareAvailableProps) {
  const hasFiles = usePairingContext(({ data }) => MODELS_WITH_FILES.includes(data.lastPairedDeviceModel));
  const fileLines = (firmware.file_items ?? []).map(
    ({ size }, index) => `Arquivo ${index + 1}: ${(size / 1024).toFixed(2)} KB`,
  );
  return (
    <BaseModal
      {...frame}
      aria-label={TITLE}
      hideCloseButton
      footerType="vertical"
      primaryButtonLabel="Atualizar agora"
      onPressPrimaryButton={onConfirmUpdate}
      secondaryButtonLabel="Atualizar depois"
      onPressSecondaryButton={frame.closeCallback}
    >
      <H1>{TITLE}</H1>
      <GreyText2 mt={16} mb={16}>
        Atualize o relógio para ter acesso às últimas correções de bugs e melhorias. Toque no botão abaixo
        para ver o que há de novo.
      </GreyText2>
      <GreyText2 mb={4}>Nova versão {firmware.version}</GreyText2>
      {hasFiles ? (
        fileLines.map((line) => (
          <GreyText2 key={line} mb={4}>
            {line}
          </GreyText2>
        ))
      ) : (
        <GreyText2 mb={24}>{firmware.size}</GreyText2>
      )}
    </BaseModal>
  );
}
