import PdfRendererView from 'react-native-pdf-renderer';

/** The pages of a PDF file on the phone. */
export const PdfView = ({ uri }: { uri: string }) => <PdfRendererView source={uri} style={{ flex: 1 }} />;
