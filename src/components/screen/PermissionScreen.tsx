import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { BrevanoMainBackgroundContainer, BrevanoMainButton, BrevanoMainRow } from 'ui-kit';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { permissions } from '@/assetsV2/permissions';
import { MainHeader } from './MainHeader';
import { GreyText2, H1 } from './texts';

type WithoutTheme<Name> = Name extends `${infer Picture}Light` ? Picture : never;

type PermissionScreenProps = {
  headerTitle: string;
  showBackButton?: boolean;
  /** The picture's name in the group `permissions`, less "Light" or "Dark". */
  picture: WithoutTheme<keyof typeof permissions>;
  pictureSize?: number;
  title: string;
  text: string;
  buttonLabel?: string;
  /** What the button sends: a `useRequest`. */
  request: { send: () => void; isBusy: boolean };
  secondaryButton?: ReactNode;
};

/** Tells why the app needs something of the phone, above the button that asks for it. */
export function PermissionScreen({
  headerTitle,
  showBackButton = true,
  picture,
  pictureSize = 360,
  title,
  text,
  buttonLabel = 'Continuar',
  request,
  secondaryButton,
}: PermissionScreenProps) {
  const theme = useTheme().type === 'light' ? 'Light' : 'Dark';
  const side = pixelToDP(pictureSize);
  return (
    <BrevanoMainBackgroundContainer>
      <MainHeader title={headerTitle} showBackButton={showBackButton} showHelpButton />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image
          source={permissions[`${picture}${theme}`]}
          resizeMode="contain"
          style={[styles.picture, { width: side, maxHeight: side }]}
        />
        <H1>{title}</H1>
        <GreyText2>{text}</GreyText2>
      </ScrollView>
      <BrevanoMainRow>
        <BrevanoMainButton
          label={buttonLabel}
          loading={request.isBusy}
          loadingColor="fontIconBackgroundColor"
          onPress={() => request.send()}
        />
        {secondaryButton}
      </BrevanoMainRow>
    </BrevanoMainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: pixelToDP(16), paddingBottom: pixelToDP(24) },
  // On a short phone the picture gives way before the text has to be scrolled to.
  picture: { flexGrow: 1, height: pixelToDP(160), alignSelf: 'center' },
});
