/*
 * Tests the store of the toasts without drawing any: which toast is shown, which ones wait, and
 * that `onHide` runs once for each. The store is module state, so every test has to leave it empty
 * for the next.
 */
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
    // Runs out the shown toast and, one after another, those still waiting, as each gets a timer
    // when its turn comes.
    act(() => jest.runAllTimers());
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
    // Tries to end the toast a second time. In the third case this hides "another", and the first
    // one's `onHide` must still not run again.
    hideToast();
    jest.runAllTimers();
    expect(onHide).toHaveBeenCalledTimes(1);
  });

  // In the second row both errors go ahead of the success and the information that came before
  // them. In the third, "success 2" takes "success" out of the queue and joins at the end, behind
  // "info".
  it.each([
    // What comes while "saving" stands, what comes a moment after it has gone, and what is seen then.
    [['info'], [], ['info']],
    [['success', 'info', 'error', 'error 2'], [], ['error', 'error 2', 'success', 'info']],
    [['success', 'info', 'success 2'], [], ['info', 'success 2']],
    [['success', 'error'], ['success 2'], ['error', 'success 2']],
  ])('lets a toast with a button stand; of %j and then %j it shows %j', (meanwhile, afterwards, expected) => {
    const ended: string[] = [];
    const show = (title: string) => {
      const type = title.startsWith('error')
        ? 'customError'
        : title === 'info'
          ? 'customInfo'
          : 'customSuccess';
      act(() => showToast({ type, title, onHide: () => ended.push(title) }));
    };
    showToast(toast('saving', { buttonText: 'Desfazer', visibilityTime: 3000 }));
    meanwhile.forEach(show);
    expect(shownTitle()).toBe('saving');
    act(() => jest.advanceTimersByTime(3000));
    afterwards.forEach(show);

    // The final `undefined` checks that nothing is left after the last expected toast.
    for (const title of [...expected, undefined]) {
      expect(shownTitle()).toBe(title);
      act(() => jest.advanceTimersByTime(5000));
    }
    // Sorted, because a success that is pushed out of the queue ends before toasts that came
    // earlier; what counts is that none is missing or ends twice.
    expect(ended.sort()).toEqual([...meanwhile, ...afterwards].sort());
  });

  it('shows what the end of a toast tells before the information that waited', () => {
    showToast(toast('saving', { buttonText: 'Desfazer', onHide: () => showToast(toast('saved')) }));
    showToast(toast('from another screen', { type: 'customInfo' }));
    // The `onHide` of "saving" shows "saved" while `hideToast` is still running, which then finds
    // a toast in place and leaves the information waiting.
    act(() => jest.advanceTimersByTime(5000));
    expect(shownTitle()).toBe('saved');
    act(() => jest.advanceTimersByTime(5000));
    expect(shownTitle()).toBe('from another screen');
  });
});
