import { createContext, type ReactNode, useContext } from 'react';
import { WindowQueue } from './Modal';

/** The brand apps that share this kit. */
export const APP = {
  BREVANO: 'brevano',
  ORVALEN: 'orvalen',
  LUMEO: 'lumeo',
  QUENDA: 'quenda',
} as const;

export type AppBrand = (typeof APP)[keyof typeof APP];

const BrevanoAppContext = createContext<AppBrand | null>(null);

/** Everything that an app builds from the kit lies in it. */
export function BrevanoAppProvider({ app, children }: { app: AppBrand; children?: ReactNode }) {
  return (
    <BrevanoAppContext value={app}>
      <WindowQueue>{children}</WindowQueue>
    </BrevanoAppContext>
  );
}

/** The brand that the kit is drawn for. */
export function useBrevanoAppContext(): AppBrand {
  const app = useContext(BrevanoAppContext);
  if (!app) throw new Error('Trying to access context outside provider.');
  return app;
}
