/*
 * Shows a stored invoice as a PDF in a layer over the page, with a round close button above it.
 * InvoiceSheet connects this view to an Invoice: the store decides whether the layer is visible
 * and which file it draws, and closing goes back through invoice.close.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { Layer } from '@/components/sheets/Layer';
import { Image } from '@/platform/image';
import { PdfView } from '@/platform/pdfView';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import type { Invoice } from './invoice';

interface DownloadInvoiceProps {
  isVisible: boolean;
  /**
   * Missing until an invoice has been fetched; the white area then stays empty.
   */
  data?: { uri: string };
  onCancel: () => void;
}

/** Shows a stored invoice over the page. */
export const DownloadInvoice = ({ isVisible, data, onCancel }: DownloadInvoiceProps) => (
  <Layer isVisible={isVisible} onClose={onCancel} duration={700} label="Invoice">
    <View style={styles.content}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={onCancel}
        style={styles.close}
      >
        <Image source={icons.crossIcon} tintColor={Color.WHITE} style={square(28)} />
      </Pressable>
      <View style={styles.file}>{data && <PdfView uri={data.uri} />}</View>
    </View>
  </Layer>
);

export const InvoiceSheet = ({ invoice }: { invoice: Invoice }) => {
  // Closing sets only showPdf to false and leaves the source, so the file remains drawn while the
  // layer goes away.
  const { showPdf, source } = useStore(invoice.store);
  return <DownloadInvoice isVisible={showPdf} data={source} onCancel={invoice.close} />;
};

/**
 * The content takes 80% of the window's height, 640 of 800 for example, and the file fills what
 * the button leaves.
 */
const styles = StyleSheet.create({
  content: { height: appWindow.height * 0.8 },
  close: { ...centred, ...square(48), alignSelf: 'center' },
  file: { ...topCorners(16), flex: 1, overflow: 'hidden', backgroundColor: Color.WHITE },
});
