import { useState } from 'react';
import { flag } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';

const ALREADY_DISPLAYED = 'betaModalAlreadyDisplayed';

/** Whether the user has seen the invitation to the beta programme; null until that is known. */
function useBetaTester() {
  const [alreadyDisplayed, setAlreadyDisplayed] = useState<boolean | null>(null);

  function store(displayed: boolean) {
    Storage.persist(ALREADY_DISPLAYED, displayed);
    setAlreadyDisplayed(displayed);
  }

  async function setStatebyStorage() {
    const displayed = await Storage.getJsonData(ALREADY_DISPLAYED, flag);
    if (displayed === null) store(false);
    else setAlreadyDisplayed(displayed);
  }

  return {
    data: { alreadyDisplayed },
    actions: { setStatebyStorage, setAlreadyDisplayedTrue: () => store(true) },
  };
}

export const [BetaTesterStoreProvider, useBetaTesterContext] = containerStore(useBetaTester);

export { useBetaTester as __useBetaTester };
