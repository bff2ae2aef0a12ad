import { WebView } from 'react-native-webview';
import { PageAboveKeyboard } from './pageAboveKeyboard';

/** A page by its address, or its text with the address from which its links start. */
export type PageSource = { uri: string } | { html: string; baseUrl: string };

/** Where a page wants to go. */
export interface PageRequest {
  url: string;
  /** What made it go there, as far as the system tells: "click", "other" ... */
  navigationType?: string;
}

export interface WebFrameProps {
  source: PageSource;
  /** Runs before the page's own scripts; in a browser, which does not let it, once the page has loaded. */
  earlyScript?: string;
  /** Runs in each page that has loaded. It reaches the app by `window.ReactNativeWebView.postMessage`. */
  script?: string;
  showsVerticalScrollIndicator?: boolean;
  /** Its scripts may open windows, as banks' pages do; they come in the place of the page. */
  opensWindows?: boolean;
  /** Whether the page may go there by itself. Not given, it may go anywhere. */
  mayLoad?: (request: PageRequest) => boolean;
  /** Hears where the page is by now, also when it went there by a script. */
  onAddress?: (url: string) => void;
  onMessage?: (message: string) => void;
  onLoad?: () => void;
  /** Status from which an answer counts as a failure: 500, since a page that was not found may say so itself. */
  failsFrom?: number;
  onFail: () => void;
}

/** What the view asks about. All else it hands to the system at once. */
const ASK_FOR_ALL = ['*'];
/** Pages lead to apps, too, such as "whatsapp://send". As pages those would fail. */
const ASK_FOR_PAGES = ['http://*', 'https://*', 'about:*', 'data:*', 'blob:*'];

/** A page of the web inside the app, which decides where its links lead. */
export const WebFrame = ({
  source,
  earlyScript,
  script,
  showsVerticalScrollIndicator,
  opensWindows,
  mayLoad,
  onAddress,
  onMessage,
  onLoad,
  failsFrom = 500,
  onFail,
}: WebFrameProps) => (
  <PageAboveKeyboard>
    <WebView
      source={source}
      injectedJavaScriptBeforeContentLoaded={earlyScript}
      injectedJavaScript={script}
      showsVerticalScrollIndicator={showsVerticalScrollIndicator}
      originWhitelist={mayLoad ? ASK_FOR_ALL : ASK_FOR_PAGES}
      // On Android a link for a new window would otherwise load where nobody sees it.
      setSupportMultipleWindows={false}
      javaScriptCanOpenWindowsAutomatically={opensWindows}
      onShouldStartLoadWithRequest={mayLoad}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={onLoad}
      onError={(event) => {
        event.preventDefault();
        onFail();
      }}
      onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= failsFrom && onFail()}
      // The system has ended the page to free memory, on Android and on an iPhone; it would stay white.
      onRenderProcessGone={onFail}
      onContentProcessDidTerminate={onFail}
    />
  </PageAboveKeyboard>
);
