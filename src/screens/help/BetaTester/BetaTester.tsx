/*
 * Lays out the beta programme as a scrolling page of texts, a video and three numbered steps. The
 * platform decides which video is shown and whether `StepsOnIos` or `StepsOnAndroid` supplies
 * steps 1 and 2, while step 3 is common to both. The addresses come from `buildSettings`, and the
 * link near the end goes back to the help.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, system, Text, useTheme } from 'ui-kit/base';
import { MainBackgroundContainer, MainHeader, StyledScrollView } from '@/components';
import { openPage } from '@/components/help/openPage';
import { openStorePage } from '@/components/help/openStorePage';
import { BetaTester as TEXTS } from '@/components/messages';
import { NumberedStep } from '@/components/pairing/NumberedStep';
import { LinkText2, Text2 } from '@/components/screen/texts';
import { buildSettings } from '@/core/buildSettings';
import { getYouTubeVideoId } from '@/core/video';
import { OnlineVideo } from '@/platform/pages/OnlineVideo';

/** What the beta programme is, and how to join it in the phone's app store. */
export function BetaTester() {
  // Used for `popTo`, which returns to the 'Help' already in the stack instead of putting a second
  // one on top.
  const navigation = useNavigation();
  return (
    <MainBackgroundContainer>
      <MainHeader title={TEXTS.title} showBackButton />
      <StyledScrollView showsVerticalScrollIndicator={false} gap={16} paddingBottom={24}>
        <Text2>
          {TEXTS.explanation}
          <Bold>{TEXTS.explanation1}</Bold>
        </Text2>
        <Text2>{TEXTS.explanation2}</Text2>
        <Text2>
          <Bold>{TEXTS.explanation3}</Bold>
        </Text2>
        <ExplanationVideo />
        <View>
          {system.isIos ? <StepsOnIos /> : <StepsOnAndroid />}
          <NumberedStep number={3}>
            {TEXTS.step3}
            <Bold>{TEXTS.step3_sendFeedbacks}</Bold>
          </NumberedStep>
        </View>
        <Text2>
          {TEXTS.leaveProgram}
          <LinkText2 onPress={() => navigation.dispatch(StackActions.popTo('Help'))}>
            {TEXTS.touchHere1}
          </LinkText2>
          {TEXTS.leaveProgram2}
        </Text2>
        <Text2>{TEXTS.betaExplanation}</Text2>
      </StyledScrollView>
    </MainBackgroundContainer>
  );
}

/**
 * Takes the theme's heading font for its weight. `style` comes after the spread props, so a style
 * passed in would be replaced and not merged.
 */
const Bold = (props: ComponentProps<typeof Text>) => (
  <Text {...props} style={{ fontFamily: useTheme().typography.h3.fontFamily }} />
);

function ExplanationVideo() {
  const { BETA_VIDEO_IOS_URL, BETA_VIDEO_ANDROID_URL } = buildSettings;
  // The address of a build may be missing, and an empty text stands in for it.
  const videoId = getYouTubeVideoId((system.isIos ? BETA_VIDEO_IOS_URL : BETA_VIDEO_ANDROID_URL) ?? '');
  // Without an id no player is rendered, and the rest of the page stays as it is.
  return videoId && <OnlineVideo videoId={videoId} isPlaying={false} style={styles.video} />;
}

/**
 * Numbers 1 and 2 are fixed here and in `StepsOnIos`, because the page goes on with 3 in the same
 * column.
 */
const StepsOnAndroid = () => (
  <>
    <NumberedStep number={1}>
      <LinkText2 onPress={openStorePage}>{TEXTS.touchHere}</LinkText2>
      {TEXTS.step1_Android}
    </NumberedStep>
    <NumberedStep number={2}>
      {TEXTS.step2_Android}
      <Bold>{TEXTS.joinProgram}</Bold>
      {TEXTS.step2_Android2}
    </NumberedStep>
  </>
);

/**
 * Both links read their address when pressed. The page's test expects the app's address first and
 * the one for joining second.
 */
const StepsOnIos = () => (
  <>
    <NumberedStep number={1}>
      <LinkText2 onPress={() => openPage(buildSettings.TESTFLIGHT_APP_URL)}>{TEXTS.touchHere}</LinkText2>
      {TEXTS.step1_iOS}
    </NumberedStep>
    <NumberedStep number={2}>
      {TEXTS.step_Ios3}
      <LinkText2 onPress={() => openPage(buildSettings.TESTFLIGHT_JOIN_URL)}>{TEXTS.touchHere1}</LinkText2>
      {TEXTS.step2_iOS2}
    </NumberedStep>
  </>
);

/**
 * Given in full, about 7 to 4, so the player's size doesn't depend on the video.
 */
const styles = StyleSheet.create({ video: { width: pixelToDP(341), height: pixelToDP(195) } });
