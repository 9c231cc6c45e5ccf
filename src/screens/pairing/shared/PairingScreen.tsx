import type { ReactNode } from 'react';
import { MainBackgroundContainer, MainHeader, useBlockBackButtonOnFocus } from '@/components';

/** A screen on the way to a paired watch: it has no way back, only its own buttons and the help. */
export function PairingScreen({ title, children }: { title?: string; children: ReactNode }) {
  useBlockBackButtonOnFocus();
  return (
    <MainBackgroundContainer>
      <MainHeader title={title} showHelpButton />
      {children}
    </MainBackgroundContainer>
  );
}
