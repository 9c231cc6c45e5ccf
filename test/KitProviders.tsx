import type { ReactNode } from 'react';
import { APP, type AppBrand, BrevanoAppProvider, ThemeProvider } from 'ui-kit/base';
import { lightTheme } from '@/core/theme';

/** What every component of the kit needs above it. */
export const KitProviders = ({ app = APP.ORVALEN, children }: { app?: AppBrand; children?: ReactNode }) => (
  <BrevanoAppProvider app={app}>
    <ThemeProvider theme={lightTheme}>{children}</ThemeProvider>
  </BrevanoAppProvider>
);
