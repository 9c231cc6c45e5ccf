/*
 * Draws the rating banner and the dialogs that follow a negative answer. All decisions lie in
 * useFeedbackFlow: its single state value says which dialog is visible, so two cannot be open
 * together, and the buttons call back into it. The path runs from the problem to the comment, then
 * to the offer of a reply and the notice about the e-mail address, with a way out at the first
 * three.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { navigation } from '@/assetsV2/navigation';
import { BaseModal, BaseModalParagraph, CardWithRadioBtn, Loader, MainTextInput } from '@/components';
import { useFaqFeedbackContext, useUserContext } from '@/container';
import type { FaqTopic } from '@/core/backend/HelpCenter';
import { censorEmail } from '@/core/emailAddress';
import { useIsIosKeyboardShown } from '../shared/useIsIosKeyboardShown';
import { UsefulFeedbackBanner } from './UsefulFeedbackBanner';
import { FeedbackFlowState, problems, useFeedbackFlow } from './useFeedbackFlow';

/**
 * The theme's name goes into the text for the support, while the rating itself is filed under the
 * topic's id.
 */
type FaqFeedbackModalFlowProps = { themeName: string; topic: FaqTopic };

/** Asks a signed-in user, once for each topic, whether it helped, and one whom it didn't what was wrong. */
export function FaqFeedbackModalFlow({ themeName, topic }: FaqFeedbackModalFlowProps) {
  const { data, actions } = useUserContext();
  // Shown in the last dialog in censored form, or in full if censorEmail gives null or undefined.
  const { email } = data.loggedUser;
  // Lives in a shared context and not in this component, so a topic opened again shows no banner
  // while its id is in the set.
  const { topicIdsAlreadyAnswered } = useFaqFeedbackContext().data;
  // Needed by the comment dialog alone, since it is the one with a text field.
  const isIosKeyboardShown = useIsIosKeyboardShown();
  // Leaving the problem dialog calls giveUp without a reason, though one is preselected, because
  // the user has not confirmed it. 'Talvez depois' comes after that confirmation and so passes the
  // problem on.
  const flow = useFeedbackFlow(themeName, topic);

  // The dialogs stand outside the banner's condition on purpose: sending the comment marks the
  // topic as answered, which removes the banner while the offer of a reply is still to come.
  return (
    <>
      {actions.userIsLogged() && !topicIdsAlreadyAnswered.has(topic.idTopic) && (
        <UsefulFeedbackBanner onAnswer={flow.rate} />
      )}

      <BaseModal
        isVisible={flow.state === FeedbackFlowState.PROBLEM}
        closeCallback={() => flow.giveUp()}
        title="O que deu de errado?"
        footerType="horizontal"
        primaryButtonIconSource={navigation.forwardArrowBold}
        onPressPrimaryButton={() => flow.moveOn(FeedbackFlowState.COMMENT)}
      >
        <View role="radiogroup" style={styles.problems}>
          {problems.map((problem) => (
            <CardWithRadioBtn
              key={problem}
              label={problem}
              selected={problem === flow.problem}
              onPress={() => flow.setProblem(problem)}
            />
          ))}
        </View>
      </BaseModal>

      <BaseModal
        isVisible={flow.state === FeedbackFlowState.COMMENT}
        title="Deseja enviar uma mensagem?"
        footerType="vertical"
        primaryButtonLabel="Enviar"
        onPressPrimaryButton={flow.sendComment}
        secondaryButtonLabel="Talvez depois"
        onPressSecondaryButton={() => flow.giveUp(flow.problem)}
        iosKeyboardVisible={isIosKeyboardShown}
      >
        <BaseModalParagraph>
          Sentimos muito pela experiência desagradável, deseja enviar uma mensagem? Lembre-se de que este é um
          formulário somente para feedback, e você não receberá reposta. Não inclua informações pessoais sobre
          você ou outra pessoa.
        </BaseModalParagraph>
        <MainTextInput
          placeholder="Escreva aqui sua avaliação"
          iconSource={general.pencilGreen}
          input={flow.comment}
          onChange={flow.setComment}
          maxLength={500}
          multiline
          showCounter="when-not-empty"
        />
      </BaseModal>

      <BaseModal
        isVisible={flow.state === FeedbackFlowState.USER_RECEIVE_ANSWER_PROMPT}
        title="Deseja receber uma resposta?"
        paragraphs={[
          'Você gostaria que nossa equipe de atendimento ao cliente entrasse em contato para responder sua dúvida ou para ajudar a resolver o problema?',
        ]}
        footerType="vertical"
        primaryButtonLabel="Sim, desejo uma resposta"
        onPressPrimaryButton={() => flow.moveOn(FeedbackFlowState.CONTACT_MESSAGE)}
        secondaryButtonLabel="Não desejo uma resposta"
        onPressSecondaryButton={flow.finish}
      />

      <BaseModal
        isVisible={flow.state === FeedbackFlowState.CONTACT_MESSAGE}
        title="Entraremos em contato"
        paragraphs={[
          `Para garantir um atendimento de qualidade, retornaremos o contato pelo e-mail cadastrado ${censorEmail(email) ?? email}. Fique atento à sua caixa de entrada, spam ou lixo eletrônico.`,
        ]}
        footerType="vertical"
        primaryButtonLabel="Enviar"
        onPressPrimaryButton={flow.askSupport}
      />
      <Loader isVisible={flow.isSendingToSupport} />
    </>
  );
}

const styles = StyleSheet.create({ problems: { gap: pixelToDP(16) } });
