import { type HtmlTextProps, htmlTextPage } from './HtmlTextPage';

/** A text of the backend's. It scrolls by itself, runs no script, and its links open outside the app. */
export const HtmlText = (props: HtmlTextProps) => (
  <iframe
    title="Texto"
    sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
    srcDoc={htmlTextPage(props)}
    style={{ flex: 1, border: 0, colorScheme: 'light' }}
  />
);
