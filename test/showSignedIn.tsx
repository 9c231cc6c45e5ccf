import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { KitProviders } from './KitProviders';
import { startSignedIn } from './startSignedIn';
import { pass } from './time';

export const navigation = createNavigationContainerRef();

/** As `startSignedIn`, with a `show` for a component or a navigator. */
export async function showSignedIn<Stores>(model: DeviceModel, useStores: () => Stores) {
  const app = await startSignedIn(model, useStores);
  return {
    ...app,
    async show(content: ReactNode) {
      app.draw(
        <KitProviders>
          <NavigationContainer ref={navigation}>{content}</NavigationContainer>
        </KitProviders>,
      );
      await pass(0);
    },
  };
}

/** The names of the switches on the screen, from the top; or of those that are on, or off. */
export const switchNames = (checked?: boolean): string[] =>
  screen.queryAllByRole('switch', { checked }).map(({ props }) => props.accessibilityLabel);

export const flip = (name: string) =>
  act(async () => fireEvent(screen.getByRole('switch', { name }), 'valueChange'));
