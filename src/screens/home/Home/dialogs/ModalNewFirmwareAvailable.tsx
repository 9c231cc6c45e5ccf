/*
 * Offers a new firmware version with its size and hands the answer back to its owner through two
 * callbacks. How the size is told depends on the watch: one line for each file, or the single size
 * of the whole firmware.
 */
import { BaseModal } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import type { FirmwareInfo } from '@/core/backend/Firmware';
import { useTrait } from '@/watch/useTrait';

const TITLE = 'Nova atualização disponível';

type ModalNewFirmwareAvailableProps = {
  isVisible: boolean;
  closeCallback: () => void;
  onConfirmUpdate: () => void;
  /**
   * Partial, because the details may be incomplete. React draws nothing in place of an absent
   * version or size.
   */
  firmware: Partial<FirmwareInfo>;
};

export function ModalNewFirmwareAvailable({
  onConfirmUpdate,
  firmware,
  ...frame
}: ModalNewFirmwareAvailableProps) {
  const listsFiles = useTrait('listsFirmwareFiles');
  // Without file_items the list is empty and no line is drawn. A first file with a size of 2048
  // gives "Arquivo 1: 2.00 KB". The running number makes each line different even when two files
  // are equally large, which lets the line serve as its own key below.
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
      {listsFiles ? (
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
