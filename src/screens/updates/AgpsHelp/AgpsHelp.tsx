/*
 * Shows four questions about GPS as accordions in a scrolling page, each wrapping its answer from
 * helpSections. The answers take no props, so this screen decides only their order and titles, and
 * a new question needs an entry in both places.
 */
import { MainBackgroundContainer, MainHeader, StyledScrollView } from '@/components';
import { Accordion } from '@/components/controls/Accordion';
import { BatteryAgps, ExerciseAgps, UpdateAgps, WorkAgps } from './helpSections';

export const AgpsHelp = () => (
  <MainBackgroundContainer>
    <MainHeader title="Dúvidas sobre o GPS" showBackButton />
    <StyledScrollView showsVerticalScrollIndicator={false}>
      <Accordion title="Como atualizar o A-GPS?">
        <UpdateAgps />
      </Accordion>
      <Accordion title="Como funciona o GPS?">
        <WorkAgps />
      </Accordion>
      <Accordion title="Como iniciar um exercício pelo relógio?">
        <ExerciseAgps />
      </Accordion>
      <Accordion title="Qual o tempo de bateria?">
        <BatteryAgps />
      </Accordion>
    </StyledScrollView>
  </MainBackgroundContainer>
);
