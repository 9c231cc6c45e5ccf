/*
 * Lists the tutorials from the route's parameters as accordions, each with a video card inside.
 * The screen holds the id of the one selected video and gives it to every card, and a card plays
 * only if that id is its own.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { MainBackgroundContainer, MainHeader, StyledScrollView } from '@/components';
import { Accordion } from '@/components/controls/Accordion';
import { GreyText2 } from '@/components/screen/texts';
import { Analytics } from '@/core/Analytics';
import type { HelpStackParams } from '@/navigation/params';
import { VideoCard } from './VideoCard';

/** The videos about the watch, of which one at a time plays. */
export function Tutorials() {
  const { tutorialsList } = useRoute<RouteProp<HelpStackParams, 'Tutorials'>>().params;
  const [selected, setSelected] = useState('');

  function toggleSelected(id: string, opens: boolean) {
    Analytics.selectContent(`videosTutoriais_${id}`);
    // Opening a second accordion moves the selection without a word from the first. With A opened
    // and then B, B is selected; closing A must leave B playing, hence the comparison.
    if (opens) setSelected(id);
    else if (selected === id) setSelected('');
  }

  return (
    <MainBackgroundContainer>
      <MainHeader title="Vídeos Tutoriais" showBackButton />
      <StyledScrollView showsVerticalScrollIndicator={false} paddingBottom={8}>
        <GreyText2 mt={8} mb={24}>
          Veja abaixo vídeos tutorias para te ajudar:
        </GreyText2>
        {tutorialsList.map(({ name, id }) => (
          <Accordion key={name} title={name} onPress={(opens) => toggleSelected(id, opens)}>
            <VideoCard videoId={id} selected={selected} />
          </Accordion>
        ))}
      </StyledScrollView>
    </MainBackgroundContainer>
  );
}
