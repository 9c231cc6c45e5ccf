/*
 * Lists the profile's actions as cards in a scrolling box of limited height, inside the page that
 * scrolls too. Some entries navigate within the profile stack, others run a callback from the page
 * or open the store page. Debug and QA builds get one entry more.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, useWindowDimensions } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { help } from '@/assetsV2/help';
import { ButtonCard, MainRow } from '@/components';
import { openStorePage } from '@/components/help/openStorePage';
import { buildSettings } from '@/core/buildSettings';
import { ENV_TYPE } from '@/core/environment';

type ProfileMenuProps = { changeEmail: () => void; chooseAppearance: () => void };

export function ProfileMenu({ changeEmail, chooseAppearance }: ProfileMenuProps) {
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const isForTesters = buildSettings.ENV === ENV_TYPE.DEBUG || buildSettings.ENV === ENV_TYPE.QA;

  // Returns a press handler and doesn't navigate at once, so the entries below can call it while
  // rendering.
  const open = (screen: 'SetGoals' | 'ChangePasswordCodeConfirmation' | 'QaUtils') => () =>
    navigation.navigate('ProfileStack', { screen });

  // The titles are also the React keys of the rows, so no two entries may have the same one.
  const entries = [
    { title: 'Definir Objetivo', icon: general.accuracy, onPress: open('SetGoals') },
    { title: 'Alterar senha', icon: general.lock, onPress: open('ChangePasswordCodeConfirmation') },
    { title: 'Alterar email', icon: help.email, onPress: changeEmail },
    { title: 'Procurar atualizações', icon: general.refresh, onPress: openStorePage },
    { title: 'Aparência', icon: general.paintPalette, onPress: chooseAppearance },
    ...(isForTesters
      ? [{ title: 'Utilitários de QA', icon: general.greenWatch, onPress: open('QaUtils') }]
      : []),
  ];

  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ flexGrow: 0, maxHeight: withHalfACard(height / 2 - 70) }}
    >
      {entries.map(({ title, icon, onPress }) => (
        <MainRow key={title}>
          <ButtonCard
            label={title}
            iconSource={icon}
            imageSize="normal"
            spacingHorizontal="normal"
            onPress={onPress}
          />
        </MainRow>
      ))}
    </ScrollView>
  );
}

/** As much of the height as ends in the middle of a card: nothing else shows that more follow. */
function withHalfACard(height: number) {
  // A card and the gap after it. With a row of 88, a window 800 high leaves 800 / 2 - 70 = 330,
  // which is 3.75 rows; less 0.5 and floored that is 3, so the box is 3.5 rows or 308 high. At
  // least one and a half rows are kept, even where that is more than the height asked for.
  const row = pixelToDP(72 + 16);
  return (Math.max(1, Math.floor(height / row - 0.5)) + 0.5) * row;
}
