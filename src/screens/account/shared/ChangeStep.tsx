/*
 * Lays out a step of a change: the question, the caller's fields, and a button below the scrolling
 * part. The caller owns the `request`, whose state brings up the loader and the failure modal over
 * the page. Unlike in `AccountStep`, the request is required, and being busy covers the page
 * instead of showing in the button.
 */
import type { ReactNode } from 'react';
import {
  GenericErrorModal,
  LoaderOverlay,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  MainRow,
  type RequestState,
  StyledScrollView,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { leadOn, type WayOn } from './wayOn';

/**
 * `WayOn` adds `canContinue` and `onContinue`. The first disables the button, and both go through
 * `leadOn` on a press.
 */
type ChangeStepProps = WayOn & {
  /**
   * Stands in the header, not as a heading above the text.
   */
  title: string;
  text: string;
  buttonLabel?: string;
  children: ReactNode;
  /** What the step asks of the backend. */
  request: RequestState;
};

/** One question on the way to another e-mail address or password. */
export const ChangeStep = ({
  title,
  text,
  buttonLabel = 'Continuar',
  children,
  canContinue,
  onContinue,
  request,
}: ChangeStepProps) => (
  <MainBackgroundContainer>
    <MainHeader title={title} showBackButton showHelpButton />
    <StyledScrollView gap={24} keyboardShouldPersistTaps="handled">
      <GreyText2>{text}</GreyText2>
      {children}
    </StyledScrollView>
    <MainRow spaceAbove>
      <MainButton
        label={buttonLabel}
        disabled={!canContinue}
        onPress={() => leadOn({ canContinue, onContinue })}
      />
    </MainRow>
    <LoaderOverlay isVisible={request.isBusy} />
    <GenericErrorModal isVisible={request.hasFailed} onPressPrimaryButton={request.dismissFailure} />
  </MainBackgroundContainer>
);
