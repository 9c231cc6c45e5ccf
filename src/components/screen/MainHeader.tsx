import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { BrevanoMainHeader } from 'ui-kit';
import { useCloseScreen } from '../leaving/useCloseScreen';
import { TitleLogoImage } from './TitleLogoImage';

export type MainHeaderProps = ComponentProps<typeof BrevanoMainHeader> & { showLogoAsTitle?: boolean };

/** The bar at the top of a screen: it knows the way back and the way to the help. */
export function MainHeader({
  title,
  showLogoAsTitle = false,
  onBackButtonPress,
  onHelpButtonPress,
  ...props
}: MainHeaderProps) {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  return (
    <BrevanoMainHeader
      title={showLogoAsTitle ? <TitleLogoImage /> : title}
      onBackButtonPress={onBackButtonPress ?? closeScreen}
      onHelpButtonPress={onHelpButtonPress ?? (() => navigation.navigate('HelpStack', { screen: 'Help' }))}
      {...props}
    />
  );
}
