import { useState } from 'react';
import { ConfirmationCodeInput } from '@/components';
import { ResendCode } from './ResendCode';
import { lastField, type WayOn } from './wayOn';

/** The code that is being typed, and whether it was refused as it stands. */
export function useCodeEntry() {
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  return {
    code,
    isWrong,
    refuse: () => setIsWrong(true),
    enter(typed: string) {
      setCode(typed);
      setIsWrong(false);
    },
  };
}

type CodeEntryProps = { entry: ReturnType<typeof useCodeEntry>; wayOn: WayOn; onResend: () => void };

/** Takes the code that an e-mail brought, and offers another one. */
export const CodeEntry = ({ entry, wayOn, onResend }: CodeEntryProps) => (
  <>
    <ConfirmationCodeInput
      value={entry.code}
      setValue={entry.enter}
      hasError={entry.isWrong}
      errorText="Código incorreto."
      {...lastField(wayOn)}
    />
    <ResendCode onResend={onResend} />
  </>
);
