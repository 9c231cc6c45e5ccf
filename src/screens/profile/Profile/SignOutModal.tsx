/*
 * Asks for confirmation and then signs the user out. What the account has yet to get is sent
 * first, because the session is needed for it; then come the sign-out and the clearing of the
 * app's state.
 */
import { BaseModal } from '@/components';
import { useAuthContext, useExerciseContext, useSleepHistoryContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { usePayOwed } from '@/container/usePayOwed';
import { inTime } from '@/core/async';
import { Logger } from '@/core/logger';
import { actionsOf } from '@/core/store';

/** How long the account may take for what it has yet to get: it is the last chance. */
const PATIENCE = 3000;

type SignOutModalProps = { isVisible: boolean; closeCallback: () => void };

export function SignOutModal({ isVisible, closeCallback }: SignOutModalProps) {
  const { signOut } = useAuthContext().actions;
  const { clearStateAfterLogoutOrDeletion } = useLogoutHelper();
  const { sendCutExercises } = useExerciseContext(actionsOf);
  const { sendNights } = useSleepHistoryContext(actionsOf);
  const payOwed = usePayOwed();

  // The three uploads start together, and allSettled lets one fail without cutting the others
  // short. Running out of time is swallowed too, so neither can keep the user signed in. If
  // signOut itself fails, the state is not cleared and the failure is logged.
  function leave() {
    closeCallback();
    inTime(Promise.allSettled([payOwed(), sendCutExercises(), sendNights()]), PATIENCE)
      .catch(() => {})
      .then(signOut)
      .then(clearStateAfterLogoutOrDeletion)
      .catch((failure) => Logger.error('Erro ao sair do aplicativo:', failure));
  }

  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Sair do aplicativo."
      paragraphs={[
        'Ao sair do aplicativo, seus dados sincronizados continuarão salvos e seu relógio será resetado para o padrão de fábrica.',
      ]}
      footerType="vertical"
      primaryButtonLabel="Sair do aplicativo"
      onPressPrimaryButton={leave}
      secondaryButtonLabel="Continuar no aplicativo"
      onPressSecondaryButton={closeCallback}
    />
  );
}
