import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrevanoMainBackgroundContainer } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { OUT_OF_REACH } from '../controls/outOfReach';
import { useBlockBackButtonOnFocus } from '../leaving/useBlockBackButtonOnFocus';
import { MainHeader } from '../screen/MainHeader';
import { StyledScrollView } from '../screen/StyledScrollView';
import { GreyText2, H1 } from '../screen/texts';
import { OnceSettingsKnown } from './OnceKnown';

const GAP = 16;

type SettingsScreenProps = {
  title: string;
  /** Lets the title stand above the text, in place of the header's. */
  hasLargeTitle?: boolean;
  /** What the setting is good for. */
  text: ReactNode;
  /** The header's back button and the phone's. */
  onLeave: () => void;
  /** Without it the header has no such button. */
  onInfoButtonPress?: () => void;
  /** It lies on this phone: the user's account needn't be asked for it first. */
  isOfPhone?: boolean;
  children: ReactNode;
};

/** A watch setting: the user edits it, and it is saved as he leaves. */
export function SettingsScreen({
  title,
  hasLargeTitle,
  text,
  onLeave,
  onInfoButtonPress,
  isOfPhone,
  children,
}: SettingsScreenProps) {
  useBlockBackButtonOnFocus(onLeave);
  return (
    <BrevanoMainBackgroundContainer>
      <MainHeader
        title={hasLargeTitle ? undefined : title}
        showBackButton
        onBackButtonPress={onLeave}
        showInfoButton={!!onInfoButtonPress}
        onInfoButtonPress={onInfoButtonPress}
        showHelpButton
      />
      <StyledScrollView gap={GAP} paddingBottom={GAP} showsVerticalScrollIndicator={false}>
        {hasLargeTitle && <H1>{title}</H1>}
        <GreyText2>{text}</GreyText2>
        {isOfPhone ? children : <OnceSettingsKnown>{children}</OnceSettingsKnown>}
      </StyledScrollView>
    </BrevanoMainBackgroundContainer>
  );
}

/** Stands above the cards that belong together. */
export const SettingsTitle = ({ children }: { children: string }) => (
  <Text role="heading" style={useStyles(settingsStyles).title}>
    {children}
  </Text>
);

type WhileOnProps = { isOn: boolean; opacityWhileOff?: number; children: ReactNode };

/** The settings of a function: dim and out of reach while it is off. */
export const WhileOn = ({ isOn, opacityWhileOff = 0.5, children }: WhileOnProps) => (
  <View
    {...(!isOn && OUT_OF_REACH)}
    style={[{ gap: pixelToDP(GAP) }, !isOn && { opacity: opacityWhileOff, pointerEvents: 'none' }]}
  >
    {children}
  </View>
);

const settingsStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    title: typography.h3,
  });
