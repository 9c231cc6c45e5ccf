import { SecondaryButton, useGoHome } from '@/components';

export const GoHomeButton = () => <SecondaryButton label="Voltar para o início" onPress={useGoHome()} />;
