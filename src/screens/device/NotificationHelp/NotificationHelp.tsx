/*
 * Shows help for notifications that don't arrive, as three accordions whose contents come from
 * `helpSections`.
 */
import { MainBackgroundContainer, MainHeader, StyledScrollView } from '@/components';
import { Accordion } from '@/components/controls/Accordion';
import { GreyText2 } from '@/components/screen/texts';
import { DEVICE } from '@/core/capabilities';
import { HelpAndroid, HelpIOS, HelpXiaomi } from './helpSections';

/**
 * The header and the hint stand outside the scroll view, so they stay in view while a long opened
 * section is scrolled.
 */
export const NotificationHelp = () => (
  <MainBackgroundContainer>
    <MainHeader title={DEVICE.NOTIFICATION.LABEL} showBackButton />
    <GreyText2 mb={16}>Se o seu dispositivo não receber notificações, é só seguir o passo a passo:</GreyText2>
    <StyledScrollView showsVerticalScrollIndicator={false}>
      <Accordion title="Android">
        <HelpAndroid />
      </Accordion>
      <Accordion title="Xiaomi">
        <HelpXiaomi />
      </Accordion>
      <Accordion title="IOS">
        <HelpIOS />
      </Accordion>
    </StyledScrollView>
  </MainBackgroundContainer>
);
