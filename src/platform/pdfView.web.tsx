import { StyleSheet, Text } from 'react-native';

/** The pages of a PDF file, where the browser has a viewer; those of phones leave the file to other apps. */
export const PdfView = ({ uri }: { uri: string }) =>
  navigator.pdfViewerEnabled ? (
    <iframe src={`${uri}#toolbar=0`} title="Invoice" style={{ flex: 1, width: '100%', border: 0 }} />
  ) : (
    <Text role="link" onPress={() => window.open(uri)} style={styles.link}>
      Open the file
    </Text>
  );

const styles = StyleSheet.create({
  link: {
    margin: 'auto',
    padding: 16,
    fontSize: 16,
    fontFamily: 'Inter-SemiBold',
    textDecorationLine: 'underline',
  },
});
