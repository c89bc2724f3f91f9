/*
 * Shows one bottom sheet with two faces: a loader while the outcome of a scan is awaited, and an
 * error message with a retry once it has failed. The parent chooses the face with isLoading and
 * supplies the words for both through the same content prop. The hook adds the analytics events to
 * the shared sheet logic, and the context carries the result to the content. Switching from
 * loading to error only swaps what is inside, so the sheet itself stays open.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { CustomBottomSheetModal } from '@kuvo/ui-components'
import { IconName, Loader, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { createRequiredContext } from '../createRequiredContext'
import { SheetMessage } from './SheetMessage'
import { ON_HOME, useQrSheet } from './useQrSheet'

export const QR_ERROR_SHEET_BOTTOM_SHEET_MODAL_ID = 'qrErrorSheetBottomSheetModal'

interface QrErrorSheetProps {
  onRetry: () => void
  onClose: () => void
  /** What has gone wrong, or what is being waited for. */
  content: { title: string; description: string }
  /** For the events alone. */
  errorType?: string
  /**
   * Hides the retry and close buttons too, so a sweep is then the only way out that the sheet
   * itself offers.
   */
  isLoading?: boolean
}

function useQrErrorSheet({
  onRetry,
  onClose,
  content,
  errorType = 'invalid_qr',
  isLoading = false,
}: QrErrorSheetProps) {
  // The sheet opens with the mount and closes with the unmount; a change of content or isLoading
  // in between doesn't open it again.
  const { closeFor, ...sheet } = useQrSheet({
    id: QR_ERROR_SHEET_BOTTOM_SHEET_MODAL_ID,
    // useQrSheet keeps the onOpen of the first render, so isLoading and errorType count as they
    // were at the mount. A sheet mounted with isLoading true reports no error view; one mounted
    // with neither prop reports 'invalid_qr'.
    onOpen: () => isLoading || ampli.viewQrScannerError({ errorType, ...ON_HOME }),
    onClose,
  })
  return {
    ...sheet,
    content,
    isLoading,
    onRetryPress() {
      ampli.selectQrScannerRetry(ON_HOME)
      // The sheet is closed before the parent retries, so a scanner that opens again doesn't share
      // the screen with it.
      closeFor(onRetry)
    },
    onClosePress() {
      ampli.selectQrScannerErrorDismiss(ON_HOME)
      closeFor(onClose)
    },
  }
}

/**
 * The type is taken from the hook, so a field added to its result reaches the content without a
 * second declaration.
 */
const [QrErrorSheetContext, useQrErrorSheetContext] =
  createRequiredContext<ReturnType<typeof useQrErrorSheet>>('QrErrorSheet')

const QrErrorSheetProvider = ({ children, ...props }: QrErrorSheetProps & { children: ReactNode }) => (
  <QrErrorSheetContext value={useQrErrorSheet(props)}>{children}</QrErrorSheetContext>
)

/** Waits for what becomes of a scanned code, and says why it can't be paid. */
export const QrErrorSheet = (props: QrErrorSheetProps) => (
  <QrErrorSheetProvider {...props}>
    <Content />
  </QrErrorSheetProvider>
)

function Content() {
  // Only the button labels come from these translations. The title and description arrive ready
  // for display from the parent.
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'error' })
  const { bottomSheetModalRef, onBottomSheetStateChange, content, isLoading, onRetryPress, onClosePress } =
    useQrErrorSheetContext()
  return (
    <CustomBottomSheetModal
      id={QR_ERROR_SHEET_BOTTOM_SHEET_MODAL_ID}
      ref={bottomSheetModalRef}
      onChange={onBottomSheetStateChange}
    >
      {isLoading ? (
        <View role="status" aria-busy style={styles.loading}>
          <Loader size="lg" />
          <View style={styles.words}>
            <Text.Title variant="section" align="center">
              {content.title}
            </Text.Title>
            <Text.Body variant="large" intensity="weak" align="center">
              {content.description}
            </Text.Body>
          </View>
        </View>
      ) : (
        <SheetMessage
          {...content}
          icon={IconName.QrCode}
          tone="red"
          action={{ label: t('retry'), onPress: onRetryPress }}
          wayOut={{ label: t('close'), onPress: onClosePress }}
        />
      )}
    </CustomBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', gap: spacing[10], paddingVertical: spacing[16] },
  words: { gap: spacing[2] },
})
