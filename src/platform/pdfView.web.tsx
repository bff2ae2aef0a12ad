/** The pages of a PDF file, where the browser has a viewer; those of phones leave the file to other apps. */
export const PdfView = ({ uri }: { uri: string }) =>
  navigator.pdfViewerEnabled ? (
    <iframe src={`${uri}#toolbar=0`} title="Invoice" style={{ flex: 1, width: '100%', border: 0 }} />
  ) : (
    <a href={uri} target="_blank" rel="noreferrer" style={{ margin: 'auto', font: '16px Inter-SemiBold' }}>
      Open the file
    </a>
  );
