import { WebView } from 'react-native-webview';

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
  /** Runs in each page that has loaded. It reaches the app by `window.ReactNativeWebView.postMessage`. */
  script?: string;
  showsVerticalScrollIndicator?: boolean;
  /** Whether the page may go there by itself. Not given, it may go anywhere. */
  mayLoad?: (request: PageRequest) => boolean;
  onMessage?: (message: string) => void;
  onLoad?: () => void;
  onFail: () => void;
}

/** Left alone, the view opens all but web addresses by itself, without asking. */
const ASK_FOR_ALL = ['*'];

/** A page of the web inside the app, which decides where its links lead. */
export const WebFrame = ({
  source,
  script,
  showsVerticalScrollIndicator,
  mayLoad,
  onMessage,
  onLoad,
  onFail,
}: WebFrameProps) => (
  <WebView
    source={source}
    injectedJavaScript={script}
    showsVerticalScrollIndicator={showsVerticalScrollIndicator}
    originWhitelist={ASK_FOR_ALL}
    // On Android a link for a new window would otherwise load where nobody sees it.
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={mayLoad}
    onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    onLoad={onLoad}
    onError={(event) => {
      event.preventDefault();
      onFail();
    }}
    onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && onFail()}
  />
);
