import { LinkText2, Text2 } from '@/components/screen/texts';
import { useBackgroundRegressiveTimer } from './useBackgroundRegressiveTimer';

const SECONDS_BETWEEN_CODES = 50;

/** Offers another code, though not at once: the last one may still be on its way. */
export function ResendCode({ onResend }: { onResend: () => void }) {
  const { counter, resetCounter } = useBackgroundRegressiveTimer(SECONDS_BETWEEN_CODES);
  const isWaiting = counter > 0;

  function resend() {
    onResend();
    resetCounter();
  }

  return (
    <Text2>
      Não recebeu o código?{' '}
      <LinkText2 disabled={isWaiting} onPress={resend}>
        {isWaiting ? `${counter} segundos para reenviar.` : 'Reenviar código.'}
      </LinkText2>
    </Text2>
  );
}
