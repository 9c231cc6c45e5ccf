import { MainBackgroundContainer, MainHeader, useBlockBackButtonOnFocus, useLeadOn } from '@/components';
import { useMoveOn } from '../shared/useMoveOn';
import { SyncProgressContainer } from './SyncProgressContainer';
import { useFirstSync } from './useFirstSync';

const TIME_TO_READ = 3000;

/** Has no button, so it leads on also after a sync that failed: what watch and account missed reaches them later. */
export function FirstPairingSyncingData() {
  const sync = useFirstSync();
  useLeadOn(sync.isOver, TIME_TO_READ, useMoveOn('replace'));
  useBlockBackButtonOnFocus();

  return (
    <MainBackgroundContainer>
      <MainHeader title="Sincronizando dados" showHelpButton />
      <SyncProgressContainer {...sync} />
    </MainBackgroundContainer>
  );
}
