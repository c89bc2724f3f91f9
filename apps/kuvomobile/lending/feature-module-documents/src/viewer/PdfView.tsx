import { StyleSheet } from 'react-native'
import PdfRendererView from 'react-native-pdf-renderer'

interface PdfViewProps {
  /** Of a file on the phone. */
  uri: string
  title: string
  onError: () => void
}

/** The phone's own reader: Android's web view draws no PDF. */
export const PdfView = ({ uri, onError }: PdfViewProps) => (
  <PdfRendererView source={uri} onError={onError} style={styles.whole} />
)

// Without a colour of its own the reader is grey.
const styles = StyleSheet.create({ whole: { flex: 1, backgroundColor: 'transparent' } })
