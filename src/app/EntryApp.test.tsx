import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { sleep } from '@/core/async';
import { Logger } from '@/core/logger';
import { EntryApp } from './EntryApp';

describe('start', () => {
  it('does nothing when the phone starts the app without a screen', async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const loadLog = jest.spyOn(Logger, 'loadCache');
    render(<EntryApp isHeadless />);
    expect(screen.toJSON()).toBeNull();
    expect(listen).not.toHaveBeenCalled();
    expect(loadLog).not.toHaveBeenCalled();
  });

  it.each([
    ['stored values are unreadable', async () => '{"half'],
    ['the storage fails', () => Promise.reject(new Error('disk broken'))],
  ])('shows the app although %s', async (_, read) => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    jest.mocked(AsyncStorage.getItem).mockImplementation(read);
    render(<EntryApp />);
    await act(() => sleep(100));
    expect(screen.getByRole('img', { name: 'Orvalen Smartwatches' })).toBeOnTheScreen();
  });
});
