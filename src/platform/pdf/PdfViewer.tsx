import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfViewerProps } from './PdfViewerProps';

/** The pages of a document, one below the other, which fingers can zoom. */
export const PdfViewer = ({ url, onLoad, onError }: PdfViewerProps) => (
  <Pdf
    source={{ uri: url }}
    trustAllCerts={false}
    onLoadComplete={onLoad}
    onError={onError}
    style={styles.pages}
  />
);

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: 'transparent' } });
