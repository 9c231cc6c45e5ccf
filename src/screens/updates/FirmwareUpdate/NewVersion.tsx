/*
 * Presents the offered firmware and the button that asks for the update. Details missing from
 * firmware are not rendered, and what a press leads to is left to the parent.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainButton, StyledScrollView } from '@/components';
import { GreyText2, H1, H2 } from '@/components/screen/texts';
import type { FirmwareInfo } from '@/core/backend/Firmware';
import { useTrait } from '@/watch/useTrait';

type NewVersionProps = {
  /** What isn't known of it is left out. */
  firmware: Partial<FirmwareInfo>;
  onPress: () => void;
  isBusy: boolean;
  disabled: boolean;
};

export function NewVersion({ firmware, onPress, isBusy, disabled }: NewVersionProps) {
  const { version, size, description, file_items = [] } = firmware;
  const listsFiles = useTrait('listsFirmwareFiles');
  // Firmware in files gets one line for each, counted from 1: a first file of 2048 bytes reads
  // 'Arquivo 1: 2.00 KB'. Otherwise the one size is shown as it came. An empty list or an
  // undefined size fails sizes.some(Boolean) below, so no line appears.
  const sizes = listsFiles
    ? file_items.map((file, index) => `Arquivo ${index + 1}: ${(file.size / 1024).toFixed(2)} KB`)
    : [size];
  return (
    <>
      <StyledScrollView gap={16} paddingBottom={16} showsVerticalScrollIndicator={false}>
        <H1>Nova atualização disponível</H1>
        {version && <H2>Nova versão {version}</H2>}
        {sizes.some(Boolean) && <GreyText2>{sizes.join('\n')}</GreyText2>}
        {description && <GreyText2>{description}</GreyText2>}
        <GreyText2>Esta atualização pode levar cerca de 3 minutos.</GreyText2>
      </StyledScrollView>
      <MainButton
        label="Atualizar versão"
        onPress={onPress}
        disabled={disabled}
        loading={isBusy}
        loadingColor="fontIconBackgroundColor"
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: pixelToDP(16), marginBottom: pixelToDP(24) } });
