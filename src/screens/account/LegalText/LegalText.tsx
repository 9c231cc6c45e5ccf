/*
 * Shows one legal text under its title, both taken from the route, so nothing is fetched here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTheme } from 'ui-kit/base';
import { MainBackgroundContainer, MainHeader } from '@/components';
import type { TermsStackParams } from '@/navigation/params';
import { HtmlText } from '@/platform/pages/HtmlText';

export function LegalText() {
  // The text is HTML, and its colour is passed along to follow the theme.
  const { title, text } = useRoute<RouteProp<TermsStackParams, 'LegalText'>>().params;
  const { palette } = useTheme();
  return (
    <MainBackgroundContainer>
      <MainHeader title={title} showBackButton />
      <HtmlText html={text} color={palette.fontIconColor} />
    </MainBackgroundContainer>
  );
}
