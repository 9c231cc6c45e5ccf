import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';

/** What another screen covers stays in the page, unseen. */
const isSeen = (element: Element) => element.checkVisibility();

/** Dialogs lie outside the root. */
const findHeading = () => [...document.querySelectorAll<HTMLElement>('#root h1')].find(isSeen);

/**
 * For a browser, a new screen is no new page: its title would stay, and the focus would be lost with the button that led
 * on. Whoever listens, or has only keys, begins at the new screen's heading, and returns to that button.
 */
export function useKeptFocus(navigation: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>) {
  useEffect(() => {
    const appName = document.title;
    const listening = new AbortController();
    let screen: string | undefined;
    /** What the keys brought the focus to, the last one at the end: a click's would open a swiped card again. */
    let trail: HTMLElement[] = [];

    function catchFocus() {
      if (document.activeElement !== document.body) return;
      const last = trail.findLast(isSeen);
      if (last) return last.focus({ preventScroll: true });
      const heading = findHeading();
      if (!heading) return;
      heading.tabIndex = -1;
      heading.style.outline = 'none';
      heading.focus({ preventScroll: true });
    }

    function tellScreen() {
      const { key } = navigation.getCurrentRoute() ?? {};
      if (key === screen) return;
      screen = key;
      const heading = findHeading();
      const name = heading?.ariaLabel ?? heading?.textContent;
      document.title = name ? `${name} – ${appName}` : appName;
      catchFocus();
    }

    function onFocusIn({ target }: FocusEvent) {
      if (target instanceof HTMLElement && target.matches(':focus-visible'))
        trail = [...trail.filter((element) => element.isConnected && element !== target), target];
    }

    /** A toast or a card may go, and with it the button that was pressed on it and had the focus. */
    function onFocusOut({ target, relatedTarget }: FocusEvent) {
      if (!relatedTarget) queueMicrotask(() => target instanceof Element && !isSeen(target) && catchFocus());
    }

    document.addEventListener('focusin', onFocusIn, listening);
    document.addEventListener('focusout', onFocusOut, listening);
    listening.signal.addEventListener('abort', navigation.addListener('state', tellScreen));
    return () => listening.abort();
  }, [navigation]);
}
