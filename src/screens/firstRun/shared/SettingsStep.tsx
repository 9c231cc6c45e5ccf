/*
 * Frames a settings step with its progress, texts, content and two buttons that share `press`. A
 * press hands over through `onConfirm` or `onSkip` and then moves on. While `isLoading` holds, it
 * is only remembered in `waiting`, and the effect carries it out when loading ends.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';
import { IconButton, MainBackgroundContainer, MainHeader, SecondaryButton } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { useMoveOn } from './useMoveOn';
import { type StepNumber, ZidaProgressImage } from './ZidaProgressImage';

interface SettingsStepProps {
  step: StepNumber;
  title: string;
  explanation: string;
  /** Before the arrow moves on: hands over what the step has collected. */
  onConfirm: () => void;
  /** Before "Configurar depois" moves on. */
  onSkip?: () => void;
  /** What it would hand over isn't complete yet: a press waits for that. */
  isLoading?: boolean;
  children?: ReactNode;
}

type Button = 'arrow' | 'later';

/** The frame of a step that collects settings. Both of its buttons move on by themselves. */
export function SettingsStep({
  step,
  title,
  explanation,
  onConfirm,
  onSkip,
  isLoading = false,
  children,
}: SettingsStepProps) {
  const moveOn = useMoveOn();
  const isFocused = useIsFocused();
  // The button pressed during loading. A press on the other one replaces it, so the last choice
  // counts; either makes the arrow show that it is loading.
  const [waiting, setWaiting] = useState<Button>();

  function press(button: Button) {
    if (isLoading) return setWaiting(button);
    // Hands over before the step is left. Without `onSkip`, "Configurar depois" just moves on.
    (button === 'arrow' ? onConfirm : onSkip)?.();
    moveOn();
  }

  // Sees the `waiting`, focus and callbacks of the latest render, so the effect can depend on
  // `isLoading` alone.
  const endWait = useEffectEvent(() => {
    // A user who has meanwhile gone to another screen isn't led on from there; the press is
    // dropped.
    if (waiting && isFocused) press(waiting);
    setWaiting(undefined);
  });
  useEffect(() => {
    if (!isLoading) endWait();
  }, [isLoading]);

  return (
    <MainBackgroundContainer>
      <MainHeader title={<ZidaProgressImage step={step} />} showBackButton={step > 1} showHelpButton />
      <ScrollView alwaysBounceVertical={false} showsVerticalScrollIndicator={false}>
        <H1 style={styles.title}>{title}</H1>
        <GreyText2 mt={8} mb={24}>
          {explanation}
        </GreyText2>
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <SecondaryButton label="Configurar depois" onPress={() => press('later')} style={styles.skip} />
        <IconButton
          aria-label="Avançar"
          image={navigation.forwardArrowBold}
          loading={!!waiting}
          onPress={() => press('arrow')}
        />
      </View>
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: pixelToDP(8) },
  footer: { flexDirection: 'row', gap: pixelToDP(24), paddingVertical: pixelToDP(16) },
  skip: { flex: 1 },
});
