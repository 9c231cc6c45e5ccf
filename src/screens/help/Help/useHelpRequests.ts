/*
 * Gives the help screen its two requests, tutorials and legal text, each of which navigates only
 * once its answer is there. A single isBusy covers both, so a caller can hold back further presses
 * while either runs.
 */
import { useNavigation } from '@react-navigation/native';
import { useRequest } from '@/components';
import { useLegalText } from '@/components/help/useLegalText';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { getYouTubeVideoId } from '@/core/video';

/** Opens what has to be fetched first. What can't be had opens nothing. */
export function useHelpRequests(slug: string) {
  const navigation = useNavigation();

  const tutorials = useRequest(() => HelpCenter.getTutorialsBySlug(slug), {
    onAnswer: (answer) =>
      navigation.navigate('Tutorials', {
        tutorialsList: answer.flatMap(({ name, link }) => {
          // A link without a recognisable video id is dropped from the list.
          const id = getYouTubeVideoId(link);
          return id ? { name, id } : [];
        }),
      }),
  });

  const legalText = useLegalText((params) => navigation.navigate('LegalText', params));

  return {
    // Wrapped so that a caller's arguments, such as a press event, don't reach send.
    openTutorials: () => tutorials.send(),
    openLegalText: legalText.send,
    isBusy: tutorials.isBusy || legalText.isBusy,
  };
}
