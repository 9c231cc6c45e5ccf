import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { system } from 'ui-kit/base';

export type WebPageProps = {
  address: string;
  isPdf?: boolean;
  /** Whether the page has come or not. */
  onLoadEnd?: () => void;
};

/** Android's web view shows no PDF. */
export const canShowPdf = () => system.isIos;

/** A page from the net. */
export const WebPage = ({ address, onLoadEnd }: WebPageProps) => (
  <WebView
    source={{ uri: address }}
    // The simulated backend's manual is part of its address.
    originWhitelist={['https://*', 'http://*', 'data:application*']}
    // Android would open a link that asks for a new window in one that nobody sees.
    setSupportMultipleWindows={false}
    // The web view's own message would cover the page with an English text.
    renderError={() => <></>}
    onLoadEnd={onLoadEnd}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
