import { act, renderHook } from '@testing-library/react-native';
import { hideToast, showToast, type Toast, useShownToast } from './toastDisplay';

const toast = (title: string, options: Partial<Toast> = {}): Toast => ({
  type: 'customSuccess',
  title,
  ...options,
});

describe('toast display', () => {
  const shownTitle = () => renderHook(useShownToast).result.current?.title;

  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.runAllTimers();
    jest.useRealTimers();
  });

  it.each([
    ['its time passes', () => jest.advanceTimersByTime(3000)],
    ['it is hidden', hideToast],
    ['another toast replaces it', () => showToast(toast('another'))],
  ])('runs onHide once when %s', (_, end) => {
    const onHide = jest.fn();
    showToast(toast('first', { onHide, visibilityTime: 3000 }));
    expect(onHide).not.toHaveBeenCalled();
    end();
    expect(onHide).toHaveBeenCalledTimes(1);
    hideToast();
    jest.runAllTimers();
    expect(onHide).toHaveBeenCalledTimes(1);
  });

  it('lets a toast with a button stand until it goes, then shows those without one that came meanwhile', () => {
    const save = jest.fn(() => showToast(toast('saved')));
    showToast(toast('saving', { buttonText: 'Desfazer', onHide: save, visibilityTime: 3000 }));
    showToast(toast('from another screen'));
    expect(shownTitle()).toBe('saving');
    expect(save).not.toHaveBeenCalled();

    act(() => jest.advanceTimersByTime(3000));
    expect(shownTitle()).toBe('saved');
    act(() => jest.advanceTimersByTime(5000));
    expect(shownTitle()).toBe('from another screen');
    act(() => jest.advanceTimersByTime(5000));
    expect(shownTitle()).toBeUndefined();
  });
});
