/*
 * Shows a web address in an iframe that fills its parent, and says that PDFs can be shown.
 */
import type { WebPageProps } from './WebPage';

export const canShowPdf = () => true;

/** A page from the net. */
export const WebPage = ({ address, onLoadEnd }: WebPageProps) => (
  <iframe
    title="Página"
    src={address}
    onLoad={onLoadEnd}
    style={{ flex: 1, border: 0, backgroundColor: 'white' }}
  />
);
