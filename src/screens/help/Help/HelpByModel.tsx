/*
 * Puts together the help page for one watch model: questions, guides, feedback and legal texts,
 * with the contact button below the scrolling part so that it stays in reach. The model's slug
 * drives what is loaded and opened for it, while the model's name goes into the analytics. A
 * single loader covers the first loading of the questions and later requests for tutorials or
 * legal texts.
 */
import { useNavigation } from '@react-navigation/native';
import { help } from '@/assetsV2/help';
import { Loader, StyledScrollView } from '@/components';
import { openPage } from '@/components/help/openPage';
import { H1 } from '@/components/screen/texts';
import { useUserContext } from '@/container';
import { buildSettings } from '@/core/buildSettings';
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';
import { SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { ContactButton } from './ContactButton';
import { FaqSection } from './FaqSection';
import { HelpSection } from './HelpSection';
import { useFaq } from './useFaq';
import { useHelpRequests } from './useHelpRequests';

/** All the help that there is for the owner of one model. */
export function HelpByModel({ model }: { model: string }) {
  // A model that the table does not know gets an empty slug, and the page is still drawn.
  const slug = SMART_WATCH_SLUG[model] ?? '';
  // 'Kova Vesk GPS' becomes 'KovaVeskGPS', so the analytics names hold no spaces.
  const modelInContent = model.replaceAll(' ', '');
  const navigation = useNavigation();
  // 'Marina Duarte' gives 'Marina'. A missing or blank name gives undefined or an empty text, and
  // the heading then drops both comma and name.
  const firstName = useUserContext().data.loggedUser.name?.trim().split(/\s/)[0];
  // The list is checked for length before the section is drawn, so no heading stands over an empty
  // list.
  const { faq, isLoading } = useFaq(slug);
  const { openTutorials, openLegalText, isBusy } = useHelpRequests(slug);

  return (
    <>
      <StyledScrollView showsVerticalScrollIndicator={false} gap={32} paddingBottom={16}>
        <H1>{`Como podemos te ajudar hoje${firstName ? `, ${firstName}` : ''}?`}</H1>
        {faq.length > 0 && <FaqSection faq={faq} content={`duvidasFrequentes_${modelInContent}`} />}
        <HelpSection
          title="Conheça o relógio"
          entries={[
            {
              label: 'Vídeos tutoriais',
              iconSource: help.videoTutorials,
              content: `videosTutoriais_${modelInContent}`,
              open: openTutorials,
            },
            {
              label: 'Manual do relógio',
              iconSource: help.userManual,
              content: 'centralAjuda_manualUsuario',
              // The manual's screen receives the slug and not the model's name.
              open: () => navigation.navigate('UserManual', { smartWatchSlug: slug }),
            },
          ]}
        />
        <HelpSection
          title="Nos ajude a melhorar o aplicativo"
          entries={[
            {
              label: 'Testador beta',
              iconSource: help.betaTester,
              content: 'centralAjuda_testadorBeta',
              open: () => navigation.navigate('BetaTester'),
            },
            {
              label: 'Enviar feedbacks',
              iconSource: help.sendFeedback,
              content: 'centralAjuda_enviarFeedbacks',
              // The form's address comes from the build settings, so it can differ between builds.
              open: () => openPage(buildSettings.FEEDBACK_FORM_URL),
            },
          ]}
        />
        <HelpSection
          title="Termos e políticas"
          entries={[
            {
              label: 'Políticas de privacidade',
              iconSource: help.privacyPolicies,
              content: `centralAjuda_${PRIVACY}`,
              // The same constant names the text to open and its analytics entry, which keeps the
              // two in step; the entries below do likewise.
              open: () => openLegalText(PRIVACY),
            },
            {
              label: 'Termos de uso',
              iconSource: help.useTerms,
              content: `centralAjuda_${TERMS}`,
              open: () => openLegalText(TERMS),
            },
            {
              label: 'Termos de consentimentos',
              iconSource: help.consentTerms,
              content: `centralAjuda_${CONSENT}`,
              open: () => openLegalText(CONSENT),
            },
          ]}
        />
      </StyledScrollView>
      <ContactButton />
      <Loader isVisible={isLoading || isBusy} />
    </>
  );
}
