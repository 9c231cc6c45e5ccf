import { SecondaryButton, useGoHome } from '@/components';

/** `onPress` is for a screen that has more to do than to lead home. */
export function GoHomeButton({ onPress }: { onPress?: () => void }) {
  const goHome = useGoHome();
  return <SecondaryButton label="Voltar para o início" onPress={onPress ?? goHome} />;
}
