import { useNavigation } from '@react-navigation/native';
import { general } from '@/assetsV2/general';
import { ButtonCard } from '@/components';
import type { FaqTheme } from '@/core/backend/HelpCenter';

const HELP_ICON = { IconSvg: general.HelpVector, iconColor: 'primaryColor' } as const;

/** Leads to the questions of a theme. */
export function FaqThemeCard({ theme, darkIcon, topics = [] }: FaqTheme) {
  const navigation = useNavigation();
  return (
    <ButtonCard
      label={theme}
      {...(darkIcon ? { iconSource: { uri: darkIcon } } : HELP_ICON)}
      onPress={() => navigation.navigate('FaqListDetail', { title: theme, topics })}
    />
  );
}
