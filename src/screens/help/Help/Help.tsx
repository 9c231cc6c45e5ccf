import { useState } from 'react';
import { MainBackgroundContainer, MainHeader } from '@/components';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { HelpByModel } from './HelpByModel';
import { ModelChoice } from './ModelChoice';

/** The help centre: about the watch that is connected as it opens, or about one of the user's choice. */
export function Help() {
  const [model, setModel] = useState(
    usePairingContext(({ data }) =>
      data.pairState === PAIRSTATE.CONNECTED ? data.lastPairedDeviceModel : null,
    ),
  );
  return (
    <MainBackgroundContainer>
      <MainHeader showBackButton />
      {model ? <HelpByModel model={model} /> : <ModelChoice onChoose={setModel} />}
    </MainBackgroundContainer>
  );
}
