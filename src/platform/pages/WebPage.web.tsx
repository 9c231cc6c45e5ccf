import type { WebPageProps } from './WebPage';

export const canShowPdf = () => true;

/** Not for a PDF: browsers show none in a sandbox. */
const SANDBOX = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A page from the net. */
export const WebPage = ({ address, isPdf, onLoadEnd }: WebPageProps) => (
  <iframe
    title="Página"
    src={address}
    sandbox={isPdf ? undefined : SANDBOX}
    onLoad={onLoadEnd}
    style={{ flex: 1, border: 0, backgroundColor: 'white' }}
  />
);
