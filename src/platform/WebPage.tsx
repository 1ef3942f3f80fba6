import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPageProps';

/** Somebody else's site, filling the free space. Its links stay inside. */
export const WebPage = ({ title, uri, formBody, onLoadEnd, style }: WebPageProps) => (
  <WebView
    // Android does not load the address that it already shows, whatever the body.
    key={formBody}
    aria-label={title}
    source={formBody === undefined ? { uri } : { uri, method: 'POST', body: formBody }}
    originWhitelist={['*']}
    // By itself it would log the address, which may hold a code for signing in.
    onError={({ nativeEvent: { code: reason } }) => console.warn('A web page did not load:', reason)}
    onLoadEnd={() => onLoadEnd?.()}
    containerStyle={style}
  />
);
