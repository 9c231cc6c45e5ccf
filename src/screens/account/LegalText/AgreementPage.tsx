/*
 * Lays out a page that asks for agreement: header, title and text, the caller's children, and two
 * answers. It keeps no state; the caller decides through the props what each answer does and
 * whether it can be pressed.
 */
import type { ReactNode } from 'react';
import {
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  SecondaryButton,
  StyledScrollView,
} from '@/components';
import type { MainHeaderProps } from '@/components/screen/MainHeader';
import { GreyText2, H1 } from '@/components/screen/texts';

/**
 * Spread whole onto its button, so a field added here reaches that button as a prop.
 */
type Answer = { label: string; onPress: () => void; disabled?: boolean };

type AgreementPageProps = {
  header: MainHeaderProps;
  title: string;
  text: string;
  agree: Answer;
  refuse: Answer;
  children: ReactNode;
};

/** Asks for the user's agreement to the legal texts. */
export const AgreementPage = ({ header, title, text, agree, refuse, children }: AgreementPageProps) => (
  <MainBackgroundContainer>
    <MainHeader {...header} />
    <StyledScrollView gap={24} paddingBottom={24}>
      <H1>{title}</H1>
      <GreyText2>{text}</GreyText2>
      {children}
    </StyledScrollView>
    <MainButton {...agree} />
    <SecondaryButton {...refuse} />
  </MainBackgroundContainer>
);
