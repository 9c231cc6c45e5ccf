/*
 * Walks the user through up to three steps in one dialog: choosing stars, then a written complaint
 * or a trip to the store, then thanks. The stage object holds the step and how the sending goes,
 * while score and message belong to the caller, so handleContact takes no arguments and the caller
 * has to read the message from its own state. A change of visible starts an asking, which the
 * store flag may turn down. Both buttons that end the dialog, and the base modal's own closing, go
 * through close(), which puts everything back for the next asking.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, pixelToDP, Text, type Theme, useBrevanoAppContext, useStyles } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoLoaderIcon } from '../Buttons/BrevanoLoaderIcon';
import { BrevanoMainTextInput } from '../Inputs/BrevanoMainTextInput';
import { maskEmail } from './maskEmail';
import { StarsSelection } from './StarsSelection';

const { contactUsMessageRed, contactUsMessageZq } = kitAssets.general;

/**
 * Looked up by the app context. Without a messageIcon the input gets no icon while it is at rest.
 * The names are put after "com o", so the last entry gives "Como está sua experiência com o app?".
 */
const BRANDS = {
  [APP.ORVALEN]: { appName: 'Orvalen Smartwatches', messageIcon: contactUsMessageZq },
  [APP.BREVANO]: { appName: 'Brevano Smartwatches', messageIcon: contactUsMessageRed },
  [APP.QUENDA]: { appName: 'Quenda Smart', messageIcon: undefined },
  [APP.LUMEO]: { appName: 'app', messageIcon: undefined },
};

/** With a higher score the user is asked to rate the app in the store, otherwise to write what is wrong. */
const HIGHEST_UNHAPPY_SCORE = 3;

/**
 * The two flags are only set together with the step 'reply'. Each change replaces the whole
 * object, so a flag that isn't named again is gone: a second attempt clears hasFailed, and with it
 * the error text.
 */
type Stage = { step: 'rating' | 'reply' | 'thanks'; isSending?: boolean; hasFailed?: boolean };

/**
 * One shared object, set again by close(). It is never the object that send() made, which is what
 * lets a late answer be told apart.
 */
const START: Stage = { step: 'rating' };

export type BrevanoModalEvaluationProps = {
  visible: boolean;
  /** Shows the dialog whatever the rules for asking say. */
  forceShowModal?: boolean;
  /** Also called when the dialog isn't to be shown now. */
  onClose: () => void;
  /** From 0, no star chosen, to 5. */
  scoreState: [score: number, setScore: (score: number) => void];
  /**
   * Stays filled through the thanks step and is emptied by close().
   */
  messageState: [message: string, setMessage: (message: string) => void];
  /** Sends the message; fails when it could not be sent. */
  handleContact: () => Promise<unknown>;
  /**
   * Its outcome isn't waited for; the dialog closes right after the call.
   */
  redirectToStore: () => void;
  /**
   * Put on screen only through maskEmail, in the thanks step.
   */
  email: string;
  /**
   * Read at the moment visible changes; a later change neither opens nor closes the dialog.
   */
  evaluationStoreEnableEvaluationModal: boolean;
  evaluationStoreSetShownEvaluationModal: () => void;
  evaluationStoreGetCacheEvaluationData: () => Promise<unknown>;
};

/** Asks the user to rate the app. */
export function BrevanoModalEvaluation({
  visible,
  forceShowModal = false,
  onClose,
  scoreState: [score, setScore],
  messageState: [message, setMessage],
  handleContact,
  redirectToStore,
  email,
  evaluationStoreEnableEvaluationModal,
  evaluationStoreSetShownEvaluationModal,
  evaluationStoreGetCacheEvaluationData,
}: BrevanoModalEvaluationProps) {
  const styles = useStyles(evaluationStyles);
  const { appName, messageIcon } = BRANDS[useBrevanoAppContext()];
  // Set by the effect when an asking is let through and cleared only by close(). forceShowModal is
  // joined to it at rendering, so while that is true close() resets the steps but the dialog
  // stays.
  const [isShown, setIsShown] = useState(false);
  const [stage, setStage] = useState(START);
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  const { step, isSending = false, hasFailed = false } = stage;
  // A score of 3 asks for a message, 4 leads to the store. 0 counts as unhappy too, but the first
  // step can't be confirmed with it.
  const isUnhappy = score <= HIGHEST_UNHAPPY_SCORE;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rules for asking are looked at once an asking
  useEffect(() => {
    // With visible false at mounting this goes straight to onClose, and it does so again when the
    // caller answers close() by turning visible off. So onClose must bear repeated calls.
    if (visible && evaluationStoreEnableEvaluationModal) {
      setIsShown(true);
      evaluationStoreSetShownEvaluationModal();
      // The dialog is open already and doesn't use the result, so a failure is swallowed instead
      // of becoming an unhandled rejection.
      evaluationStoreGetCacheEvaluationData().catch(() => {});
    } else onClose();
  }, [visible]);

  // Score and message live with the caller and would outlast the dialog, so they are emptied here
  // by hand. The keyboard flag is reset too, without counting on a blur from an input that is
  // about to go.
  function close() {
    setScore(0);
    setStage(START);
    setIsKeyboardShown(false);
    setMessage('');
    setIsShown(false);
    onClose();
  }

  function send() {
    Keyboard.dismiss();
    // The identity of this object marks the attempt. If attempt A is closed and attempt B is under
    // way when A fails, the current stage is B's object, so A's answer changes nothing, although
    // both look alike.
    const sending: Stage = { step: 'reply', isSending: true };
    setStage(sending);
    // An answer that comes after the dialog was closed is no news to the next one.
    const settle = (next: Stage) => setStage((current) => (current === sending ? next : current));
    handleContact().then(
      () => settle({ step: 'thanks' }),
      () => settle({ step: 'reply', hasFailed: true }),
    );
  }

  // The happy path ends here and never reaches the thanks step.
  function goToStore() {
    redirectToStore();
    close();
  }

  // The stars are locked after the first step, so pressing them can't swap the reply button
  // between sending and the store.
  const primaryButton = {
    rating: { label: 'Confirmar', press: () => setStage({ step: 'reply' }) },
    reply: isUnhappy ? { label: 'Enviar', press: send } : { label: 'Avaliar na loja', press: goToStore },
    thanks: { label: 'Entendi', press: close },
  }[step];
  // The thanks step passes this check because the message is still there; emptying it on success
  // would disable "Entendi" for an unhappy user. A happy reply needs no text.
  const isIncomplete = step === 'rating' ? score === 0 : isUnhappy && message === '';

  return (
    <BrevanoBaseModal
      isVisible={isShown || forceShowModal}
      closeCallback={close}
      hideCloseButton
      title={step === 'thanks' ? 'Obrigado pela sua avaliação!' : 'Avalie nosso aplicativo!'}
      paragraphs={step === 'rating' ? [`Como está sua experiência com o ${appName}?`] : undefined}
      footerType="vertical"
      primaryButtonLabel={primaryButton.label}
      onPressPrimaryButton={primaryButton.press}
      primaryButtonDisable={isIncomplete || isSending}
      secondaryButtonLabel={step === 'thanks' ? undefined : 'talvez depois'}
      onPressSecondaryButton={close}
      iosKeyboardVisible={isKeyboardShown}
    >
      {step === 'thanks' ? (
        <Text style={styles.text}>
          Para garantir um atendimento de qualidade, retornaremos o contato pelo e-mail cadastrado{' '}
          {maskEmail(email)}. Fique atento à sua caixa de entrada, spam ou lixo eletrônico.
        </Text>
      ) : (
        <StarsSelection score={score} setScore={setScore} isEnable={step === 'rating'} />
      )}
      {step === 'reply' && isUnhappy && (
        <>
          <Text style={styles.text}>
            Sentimos muito pela experiência desagradável, deseja enviar uma mensagem para a gente?
          </Text>
          <BrevanoMainTextInput
            input={message}
            onChange={setMessage}
            placeholder="Escreva aqui sua avaliação"
            iconSource={isSending ? undefined : messageIcon}
            svgIconSource={isSending && <BrevanoLoaderIcon size="small" />}
            maxLength={500}
            multiline
            showCounter="when-not-empty"
            editable={!isSending}
            hasError={hasFailed}
            errorText="Não foi possível enviar sua mensagem. Tente novamente."
            onFocus={() => setIsKeyboardShown(true)}
            onBlur={() => setIsKeyboardShown(false)}
          />
        </>
      )}
      {step === 'reply' && !isUnhappy && (
        <Text style={styles.text}>
          Ficamos felizes com sua boa experiência. Deseja nos avaliar na loja de aplicativos?{' '}
        </Text>
      )}
    </BrevanoBaseModal>
  );
}

const evaluationStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    text: { ...typography.text2, color: palette.greyTextLabel, marginVertical: pixelToDP(8) },
  });
