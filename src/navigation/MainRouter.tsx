import { useLayoutEffect, useState } from 'react';
import { BrevanoLoaderOverlay } from 'ui-kit';
import { useUserContext } from '@/container';
import type { LoggedUser } from '@/core/loggedUser';
import { PostAuthRoutes } from './PostAuthRoutes';
import { PreAuthRoutes } from './PreAuthRoutes';
import { TermsStack } from './stacks';

/** A record without the field passes; null means that the user never accepted any. */
function mustAcceptTerms({ termsAndPolicyVersion: accepted }: Partial<LoggedUser>, latest: string) {
  if (accepted === null) return true;
  return Number.parseInt(accepted ?? '', 10) < Number.parseInt(latest, 10);
}

const Waiting = () => <BrevanoLoaderOverlay isVisible />;

function useRoutes() {
  const { data, actions } = useUserContext();
  if (data.loadingUserAndLegalData) return Waiting;
  if (!actions.userIsLogged()) return PreAuthRoutes;
  if (mustAcceptTerms(data.loggedUser, data.latestLegalData.version)) return TermsStack;
  return PostAuthRoutes;
}

/** Each set of routes takes the place of the whole other: signing in and out needs no navigation. */
export function MainRouter() {
  const Routes = useRoutes();
  // The last set goes first, or the next would inherit an open help, with no screen below to go back to.
  const [admitted, setAdmitted] = useState(() => Routes);
  useLayoutEffect(() => setAdmitted(() => Routes), [Routes]);
  return admitted === Routes ? <Routes /> : null;
}
