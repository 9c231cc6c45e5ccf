/*
 * Shows a card for each watch model that the current environment supports, and hands the model of
 * the pressed card to the caller, which decides what follows.
 */
import { DeviceItem, StyledScrollView } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { checkCurrentEnvSupportsDevice } from '@/core/environment';

export function ModelChoice({ onChoose }: { onChoose: (model: DeviceModel) => void }) {
  // flatMap filters and narrows the type at once: an empty entry or an unsupported model becomes
  // an empty array and vanishes.
  const offered = Object.values(DEVICE_MODEL).flatMap((model) =>
    model && checkCurrentEnvSupportsDevice(model) ? model : [],
  );
  return (
    <StyledScrollView showsVerticalScrollIndicator={false} gap={16} paddingBottom={24}>
      <H1>Central de ajuda</H1>
      <GreyText2>Escolha abaixo qual modelo de relógio Orvalen Smartwatches deseja obter ajuda.</GreyText2>
      {offered.map((model) => (
        <DeviceItem key={model} name={model} onPressCard={() => onChoose(model)} />
      ))}
    </StyledScrollView>
  );
}
