/*
 * Checks what an avatar falls back to when its picture or name is missing, that its colour is
 * stable, and that the picker has a single button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoAvatar, type BrevanoAvatarProps } from './BrevanoAvatar';
import { BrevanoAvatarPicker } from './BrevanoAvatarPicker';

describe('avatar', () => {
  // The pattern matches every text, so a stray one would fail the comparison too.
  const texts = () => screen.queryAllByText(/.*/).map((text) => text.props.children);
  const photo = () => screen.queryByTestId('brevano-avatar-profile-image')?.props.source.uri;

  // A picture wins over the name, and an empty address counts as none. Leading spaces are skipped
  // and the case is kept, so '  ana' gives 'a'. The emoji must come out whole although it takes
  // two UTF-16 units, and a blank name gives no letter.
  it.each<[BrevanoAvatarProps, { letters?: string[]; uri?: string }]>([
    [{ imageUrl: 'https://example.com/ana.jpg', name: 'Ana' }, { uri: 'https://example.com/ana.jpg' }],
    [{ imageUrl: '', name: '  ana' }, { letters: ['a'] }],
    [{ name: '🏃 Ana' }, { letters: ['🏃'] }],
    [{ name: '   ' }, {}],
  ])('shows the best of %j', (props, { letters = [], uri }) => {
    render(<BrevanoAvatar {...props} />, { wrapper: KitProviders });
    expect(texts()).toEqual(letters);
    expect(photo()).toBe(uri);
  });

  it('keeps the colour that it picked', () => {
    const color = () => StyleSheet.flatten(screen.getByTestId('brevano-avatar').props.style).backgroundColor;
    // The two mocked values lie at opposite ends of the range, so picking again on the second
    // render would show as another colour.
    const random = jest.spyOn(Math, 'random').mockReturnValue(0.99);
    render(<BrevanoAvatar name="Ana" />, { wrapper: KitProviders });
    const first = color();
    random.mockReturnValue(0);
    screen.rerender(<BrevanoAvatar name="Bia" />);
    expect(color()).toBe(first);
    random.mockRestore();
  });

  it('offers another picture through the button of its picker only', () => {
    const onPress = jest.fn();
    render(<BrevanoAvatarPicker name="Ana" onPress={onPress} />, { wrapper: KitProviders });
    fireEvent.press(screen.getByRole('button', { name: 'Alterar foto' }));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.getAllByRole('button')).toHaveLength(1);
  });
});
