import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { type HtmlTextProps, htmlTextPage } from './HtmlTextPage';

/** A text of the backend's. It scrolls by itself, runs no script, and its links open outside the app. */
export const HtmlText = (props: HtmlTextProps) => (
  <WebView
    source={{ html: htmlTextPage(props) }}
    originWhitelist={[]}
    javaScriptEnabled={false}
    // Android would open a link that asks for a new window in one that nobody sees.
    setSupportMultipleWindows={false}
    textZoom={100}
    showsVerticalScrollIndicator={false}
    style={styles.text}
  />
);

const styles = StyleSheet.create({ text: { flex: 1, backgroundColor: 'transparent' } });
