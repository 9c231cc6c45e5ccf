/*
 * Lays out a page with a header at the top, a scrolling middle that holds the picture above the
 * children, and one button below it that stays in place while the middle scrolls. The caller hands
 * over the button's props as a whole, so what it says and does is settled there.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainBackgroundContainer, MainButton, MainHeader, StyledScrollView } from '@/components';

type IntegrationPageProps = {
  title: string;
  picture: ImageSourcePropType;
  /**
   * A `style` passed in here has no effect, because the page sets its own after spreading these
   * props.
   */
  button: ComponentProps<typeof MainButton>;
  children: ReactNode;
};

/** What another service does with the user's data, and the button that begins or changes that. */
export const IntegrationPage = ({ title, picture, button, children }: IntegrationPageProps) => (
  <MainBackgroundContainer>
    <MainHeader title={title} showBackButton showHelpButton />
    <StyledScrollView gap={24} paddingBottom={24} showsVerticalScrollIndicator={false}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      {children}
    </StyledScrollView>
    <MainButton {...button} style={styles.button} />
  </MainBackgroundContainer>
);

const styles = StyleSheet.create({
  picture: { width: pixelToDP(96), height: pixelToDP(96), alignSelf: 'center' },
  button: { marginTop: pixelToDP(16), marginBottom: pixelToDP(24) },
});
