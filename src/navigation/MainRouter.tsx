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

/** Each of these takes the place of the whole other: signing in and out needs no navigation. */
export function MainRouter() {
  const { data, actions } = useUserContext();
  if (data.loadingUserAndLegalData) return <BrevanoLoaderOverlay isVisible />;
  if (!actions.userIsLogged()) return <PreAuthRoutes />;
  if (mustAcceptTerms(data.loggedUser, data.latestLegalData.version)) return <TermsStack />;
  return <PostAuthRoutes />;
}
