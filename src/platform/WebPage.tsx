import { WebView } from 'react-native-webview';
import { openAddress } from './openAddress';
import type { WebPageProps } from './webPageProps';

/** What a web view loads itself; of any other address it would show an error in the page's place. */
const isWeb = (url: string) => /^(https?|about|blob|data):/i.test(url);

/** Somebody else's site, filling the free space. Its links stay inside, but for those to a telephone, a chat, an e-mail or a bank's application. */
export const WebPage = ({ title, uri, formBody, onLoadEnd, style }: WebPageProps) => (
  <WebView
    // Android does not load the address that it already shows, whatever the body.
    key={formBody}
    aria-label={title}
    source={formBody === undefined ? { uri } : { uri, method: 'POST', body: formBody }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => {
      if (isWeb(url)) return true;
      openAddress(url);
      return false;
    }}
    // Android would open a new window in the browser, without this view's cookies.
    setSupportMultipleWindows={false}
    // By itself it would log the address, which may hold a code for signing in.
    onError={({ nativeEvent: { code: reason } }) => console.warn('A web page did not load:', reason)}
    onLoadEnd={() => onLoadEnd?.()}
    containerStyle={style}
  />
);
