import { useNavigation } from '@react-navigation/native';
import { useRequest } from '@/components';
import { SignUpMessages } from '@/components/messages';
import { useAuthContext } from '@/container';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';
import { getYouTubeVideoId } from '@/core/video';

const LEGAL_TEXTS = {
  [PRIVACY]: SignUpMessages.privacyPolicies,
  [TERMS]: SignUpMessages.useTerms,
  [CONSENT]: SignUpMessages.consentTerms,
};

/** Opens what has to be fetched first. What can't be had opens nothing. */
export function useHelpRequests(slug: string) {
  const navigation = useNavigation();
  const { getLegalTexts } = useAuthContext().actions;

  const tutorials = useRequest(() => HelpCenter.getTutorialsBySlug(slug), {
    onAnswer: (answer) =>
      navigation.navigate('Tutorials', {
        tutorialsList: answer.flatMap(({ name, link }) => {
          const id = getYouTubeVideoId(link);
          return id ? { name, id } : [];
        }),
      }),
  });

  const legalText = useRequest(
    async (kind: keyof typeof LEGAL_TEXTS) => ({ title: LEGAL_TEXTS[kind], text: await getLegalTexts(kind) }),
    { onAnswer: (params) => navigation.navigate('LegalText', params) },
  );

  return {
    openTutorials: () => tutorials.send(),
    openLegalText: legalText.send,
    isBusy: tutorials.isBusy || legalText.isBusy,
  };
}
