import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';
import {
  FloatingButton,
  GenericErrorModal,
  MainBackgroundContainer,
  MainHeader,
  type RequestState,
  StyledScrollView,
} from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { leadOn, type WayOn } from './wayOn';

type AccountStepProps = WayOn & {
  title: string;
  text: string;
  showBackButton?: boolean;
  children: ReactNode;
  /** What the step asks of the backend. */
  request?: RequestState;
};

/** What the arrow takes of the end of the screen. */
const ARROW_ROOM = 100;

/** What a browser needs to scroll a field that is typed into clear of the arrow, with what is said below it. */
const CLEAR_OF_ARROW = { scrollPaddingBottom: pixelToDP(ARROW_ROOM) };

/** One question on the way into the app, and the arrow that leads on. */
export const AccountStep = ({
  title,
  text,
  showBackButton = true,
  children,
  canContinue,
  onContinue,
  request,
}: AccountStepProps) => (
  <MainBackgroundContainer>
    <MainHeader showLogoAsTitle showBackButton={showBackButton} showHelpButton />
    <StyledScrollView
      gap={24}
      paddingBottom={ARROW_ROOM}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
    >
      <H1>{title}</H1>
      <GreyText2>{text}</GreyText2>
      {children}
    </StyledScrollView>
    <FloatingButton
      image={navigation.rightArrowWithLine}
      disabled={!canContinue}
      loading={request?.isBusy}
      onPress={() => leadOn({ canContinue, onContinue })}
    />
    {request && (
      <GenericErrorModal isVisible={request.hasFailed} onPressPrimaryButton={request.dismissFailure} />
    )}
  </MainBackgroundContainer>
);

const styles = StyleSheet.create({ scroll: { flexShrink: 1, ...CLEAR_OF_ARROW } });
