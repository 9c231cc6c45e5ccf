/*
 * Lists the topics that come in the route's params as buttons, without a request of its own. A
 * press hands the whole topic on, along with the theme's title, which the next screen shows as its
 * header and also names in feedback to the support.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ButtonCard, MainBackgroundContainer, MainHeader, StyledScrollView } from '@/components';
import type { HelpStackParams } from '@/navigation/params';

/** The questions of one theme. */
export function FaqListDetail() {
  const { title, topics } = useRoute<RouteProp<HelpStackParams, 'FaqListDetail'>>().params;
  const navigation = useNavigation();
  return (
    <MainBackgroundContainer>
      <MainHeader title={title} showBackButton />
      <StyledScrollView gap={16} paddingBottom={16} showsVerticalScrollIndicator={false}>
        {topics.map((topic) => (
          <ButtonCard
            key={topic.idTopic}
            label={topic.topic}
            onPress={() => navigation.navigate('FaqListDetailShow', { topic, title })}
          />
        ))}
      </StyledScrollView>
    </MainBackgroundContainer>
  );
}
