/*
 * Renders the beta page as each platform would, presses its links from top to bottom and compares
 * the addresses that reach `openURL`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { buildSettings } from '@/core/buildSettings';
import { KitProviders } from '../../../../test/KitProviders';
import { BetaTester } from './BetaTester';

// On iOS both of the first two steps hold a link, on Android only the first, hence two pages
// against one.
it.each([
  { isIos: true, pages: ['https://store.example/testflight', 'https://testflight.example/join'] },
  { isIos: false, pages: ['https://play.example/app'] },
])('leads to where the phone joins the programme: $pages', async ({ isIos, pages }) => {
  // Set before rendering, because the page chooses its steps by platform while it renders.
  jest.replaceProperty(system, 'isIos', isIos);
  // Fixed addresses keep the expectation independent of the build's own settings.
  jest.replaceProperty(buildSettings, 'TESTFLIGHT_APP_URL', 'https://store.example/testflight');
  jest.replaceProperty(buildSettings, 'TESTFLIGHT_JOIN_URL', 'https://testflight.example/join');
  jest.replaceProperty(buildSettings, 'PLAY_STORE_URL', 'https://play.example/app');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(
    <KitProviders>
      <NavigationContainer>
        <BetaTester />
      </NavigationContainer>
    </KitProviders>,
  );
  // The last link leads back to the help.
  for (const link of screen.getAllByRole('link').slice(0, -1)) await act(async () => fireEvent.press(link));
  // The order counts too: the store page has to come before the page for joining.
  expect(openURL.mock.calls.flat()).toEqual(pages);
});
