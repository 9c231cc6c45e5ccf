/*
 * Draws one page of the introduction to the last paired model, with an arrow that leads on. The
 * page number travels in the route's params: turning a page replaces the screen with one whose
 * progress is higher by one, so no state here counts the pages. On the last page the arrow calls
 * moveOn instead.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { navigation as navigationPictures } from '@/assetsV2/navigation';
import { onboarding } from '@/assetsV2/onboarding';
import { IconButton, MainBackgroundContainer, MainHeader, useBlockBackButtonOnFocus } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import { type OnboardingPage, onboardingByModel } from '@/core/constants/onboardingByModel';
import type { FirstPairingSettingsParams } from '@/navigation/params';
import { useMoveOn } from '../shared/useMoveOn';
import { type StepNumber, ZidaProgressImage } from '../shared/ZidaProgressImage';

/**
 * Turns the share of pages reached into a step from 1 to 4. The comparison is strict: the first of
 * five pages gives 0.2 and step 1, but the first of four gives 0.25 and step 2. From 0.75 on
 * nothing is found and 4 is taken.
 */
const stepOf = (share: number): StepNumber => ([1, 2, 3] as const).find((step) => share < step / 4) ?? 4;

/** Introduces the new watch, a page at a time. */
export function Onboarding() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<FirstPairingSettingsParams, 'Onboarding'>>();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const moveOn = useMoveOn();
  useBlockBackButtonOnFocus();

  // Without a model there are no pages: the middle stays empty, the divisor below becomes 1, and
  // the arrow calls moveOn at once, so the user isn't stuck here with the back button blocked.
  const pages = model ? onboardingByModel[model] : [];
  // A browser's address gives it as a text.
  const progress = Number(params?.progress) || 0;
  // Counted from 0. A progress past the end gives undefined, which leaves the page out while the
  // arrow still leads on.
  const page = pages[progress];
  const next = progress + 1;

  // Each page opens as a screen does: at its top, and deaf to the second of two quick taps.
  const turnPage = () => navigation.dispatch(StackActions.replace('Onboarding', { progress: next }));

  return (
    <MainBackgroundContainer>
      <MainHeader
        title={<ZidaProgressImage step={stepOf(next / (pages.length || 1))} />}
        showBackButton={false}
        showHelpButton
      />
      {page && <Page {...page} />}
      <IconButton
        aria-label="Avançar"
        image={navigationPictures.forwardArrowBold}
        onPress={next < pages.length ? turnPage : moveOn}
        style={styles.arrow}
      />
    </MainBackgroundContainer>
  );
}

function Page({ title, text, images }: OnboardingPage) {
  const shade = useTheme().type === 'light' ? 'light' : 'dark';
  return (
    <ScrollView
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Image source={onboarding[images[shade]]} resizeMode="contain" style={styles.picture} />
      <H1>{title}</H1>
      <GreyText2 mt={8}>{text}</GreyText2>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The picture reaches into the screen's margins.
  page: { marginHorizontal: -pixelToDP(24) },
  content: { paddingHorizontal: pixelToDP(24), paddingBottom: pixelToDP(76) },
  picture: { width: pixelToDP(382), height: pixelToDP(382), marginTop: pixelToDP(10), alignSelf: 'center' },
  arrow: { position: 'absolute', right: 0, bottom: pixelToDP(16) },
});
