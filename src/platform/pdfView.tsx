import { WebView } from 'react-native-webview';

/** The pages of a PDF file on the phone. */
export const PdfView = ({ uri }: { uri: string }) => (
  <WebView source={{ uri }} originWhitelist={['file://*']} allowFileAccess allowingReadAccessToURL={uri} />
);
