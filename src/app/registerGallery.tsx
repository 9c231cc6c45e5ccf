/*
 * Makes the gallery of components the root of the app. Page, theme and opened example come from
 * the address and are kept in no state: going elsewhere loads a new address, which is then read
 * afresh.
 */
import { registerRootComponent } from 'expo';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { BrevanoAppProvider, BrevanoToast, constants } from 'ui-kit';
import { GestureRoot, ThemeProvider } from 'ui-kit/base';
import { Gallery } from 'ui-kit/gallery';
import { darkTheme, lightTheme } from '@/core/theme';

const PATH = '/gallery';

/** The gallery at `/gallery/<page>?theme=<light or dark>&open=<example>`. */
function GalleryApp() {
  // For `/gallery/Button` the page is what follows the ninth character, `Button`; for `/gallery`
  // alone it is an empty string.
  const { pathname, search } = window.location;
  // Any theme but `dark`, also a missing one, gives the light theme.
  const query = new URLSearchParams(search);
  return (
    <BrevanoAppProvider app={constants.APP.ORVALEN}>
      <ThemeProvider theme={query.get('theme') === 'dark' ? darkTheme : lightTheme}>
        <GestureRoot>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <Gallery
              page={pathname.slice(PATH.length + 1)}
              open={query.get('open') ?? undefined}
              onGo={(page, theme) => window.location.assign(`${PATH}/${page}?theme=${theme}`)}
            />
            <BrevanoToast />
          </SafeAreaProvider>
        </GestureRoot>
      </ThemeProvider>
    </BrevanoAppProvider>
  );
}

registerRootComponent(GalleryApp);
