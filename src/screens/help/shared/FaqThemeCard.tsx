/*
 * Draws a theme as a card and, when pressed, navigates to its questions. The topics travel along
 * as route parameters, so the next screen gets them without a request from here.
 */
import { useNavigation } from '@react-navigation/native';
import { general } from '@/assetsV2/general';
import { ButtonCard } from '@/components';
import type { FaqTheme } from '@/core/backend/HelpCenter';

const HELP_ICON = { IconSvg: general.HelpVector, iconColor: 'primaryColor' } as const;

type FaqThemeCardProps = FaqTheme & { onOpen?: () => void };

/** Leads to the questions of a theme. */
export function FaqThemeCard({ theme, darkIcon, topics, onOpen }: FaqThemeCardProps) {
  const navigation = useNavigation();

  function open() {
    // Runs first, so the caller's own step comes before the change of screen.
    onOpen?.();
    navigation.navigate('FaqListDetail', { title: theme, topics });
  }

  return (
    <ButtonCard
      label={theme}
      {...(darkIcon ? { iconSource: { uri: darkIcon } } : HELP_ICON)}
      onPress={open}
    />
  );
}
