/*
 * Draws a header with the given name on the app's background; the back button shows only where the
 * navigator has a screen to return to.
 */
import { useNavigation } from '@react-navigation/native';
import { BrevanoMainBackgroundContainer } from 'ui-kit';
import { MainHeader } from './screen/MainHeader';

/** Stands where a screen will be built. */
export function ScreenPlaceholder({ name }: { name: string }) {
  const navigation = useNavigation();
  return (
    <BrevanoMainBackgroundContainer>
      <MainHeader title={name} showBackButton={navigation.canGoBack()} />
    </BrevanoMainBackgroundContainer>
  );
}
