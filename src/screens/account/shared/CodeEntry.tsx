/*
 * Joins the code field with the offer to send another code. What is typed, whether it was refused
 * and what comes next all stay with the caller.
 */
import { ConfirmationCodeInput } from '@/components';
import { ResendCode } from './ResendCode';
import type { useEntry } from './useEntry';
import { lastField, type WayOn } from './wayOn';

/**
 * The caller keeps the `entry`, so that it can refuse a wrong code and the field here shows the
 * error.
 */
type CodeEntryProps = { entry: ReturnType<typeof useEntry>; wayOn: WayOn; onResend: () => void };

/** Takes the code that an e-mail brought, and offers another one. */
export const CodeEntry = ({ entry, wayOn, onResend }: CodeEntryProps) => (
  <>
    <ConfirmationCodeInput
      value={entry.typed}
      setValue={entry.enter}
      hasError={entry.isRefused}
      errorText="Código incorreto."
      {...lastField(wayOn)}
    />
    <ResendCode onResend={onResend} />
  </>
);
