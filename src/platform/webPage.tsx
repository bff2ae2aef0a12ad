import { WebView } from 'react-native-webview';

export interface WebPageProps {
  url: string;
  /** What a screen reader calls it. */
  label?: string;
  onLoadStart: () => void;
  /** Also after a page that could not be loaded. */
  onLoadEnd: () => void;
}

/** A page of the web inside the app, to be read. */
export const WebPage = ({ url, label, onLoadStart, onLoadEnd }: WebPageProps) => (
  <WebView source={{ uri: url }} accessibilityLabel={label} onLoadStart={onLoadStart} onLoadEnd={onLoadEnd} />
);
