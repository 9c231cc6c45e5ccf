/*
 * Shows a question with its answer and tags, all taken from the route's params. The feedback part
 * stands outside the scroll view, so its banner keeps its place while a long answer scrolls. The
 * title doubles as the theme's name there, so callers must pass the theme.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { MainBackgroundContainer, MainHeader, StyledScrollView, Tags } from '@/components';
import { H2, Text2 } from '@/components/screen/texts';
import type { HelpStackParams } from '@/navigation/params';
import { FaqFeedbackModalFlow } from './FaqFeedbackModalFlow';

/** The answer to one question. */
export function FaqListDetailShow() {
  const { title, topic } = useRoute<RouteProp<HelpStackParams, 'FaqListDetailShow'>>().params;
  return (
    <MainBackgroundContainer>
      <MainHeader title={title} showBackButton />
      <StyledScrollView gap={16} showsVerticalScrollIndicator={false}>
        <H2>{topic.topic}</H2>
        <Text2>{topic.content}</Text2>
        <Tags data={topic.tags} />
      </StyledScrollView>
      <FaqFeedbackModalFlow themeName={title} topic={topic} />
    </MainBackgroundContainer>
  );
}
