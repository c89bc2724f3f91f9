/*
 * Shows a bottom sheet that asks for the camera and leads either to its activation or back out. A
 * hook joins the shared sheet logic to the analytics events, and a context hands its result to the
 * content. Mounting the component is what opens the sheet, so a parent shows or hides it by
 * rendering it or not. Each button sends its event, closes the sheet and only then calls the
 * parent.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { CustomBottomSheetModal } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-kit'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { createRequiredContext } from '../createRequiredContext'
import { SheetMessage } from './SheetMessage'
import { ON_HOME, useQrSheet } from './useQrSheet'

export const QR_CAMERA_PERMISSION_SHEET_MODAL_ID = 'qrCameraPermissionSheetModal'

interface QrCameraPermissionSheetProps {
  onActivate: () => void
  onClose: () => void
}

function useQrCameraPermissionSheet({ onActivate, onClose }: QrCameraPermissionSheetProps) {
  // closeFor stays out of the returned value, so the content can only use it through the two press
  // handlers below, which send their event first.
  const { closeFor, ...sheet } = useQrSheet({
    id: QR_CAMERA_PERMISSION_SHEET_MODAL_ID,
    onOpen: () => ampli.viewQrScannerPermissionRequest(ON_HOME),
    onClose,
  })
  return {
    ...sheet,
    onActivatePress() {
      ampli.selectQrScannerActivateCamera(ON_HOME)
      // Closed first, so that whatever the parent starts next doesn't find this sheet still open.
      closeFor(onActivate)
    },
    onClosePress() {
      ampli.selectQrScannerPermissionDismiss(ON_HOME)
      // A sweep ends in the same onClose through useQrSheet, but sends no dismiss event: that one
      // stands for this button alone.
      closeFor(onClose)
    },
  }
}

const [QrCameraPermissionSheetContext, useQrCameraPermissionSheetContext] =
  createRequiredContext<ReturnType<typeof useQrCameraPermissionSheet>>('QrCameraPermissionSheet')

const QrCameraPermissionSheetProvider = ({
  children,
  ...props
}: QrCameraPermissionSheetProps & { children: ReactNode }) => (
  <QrCameraPermissionSheetContext value={useQrCameraPermissionSheet(props)}>{children}</QrCameraPermissionSheetContext>
)

/** For whoever has refused the camera. */
export const QrCameraPermissionSheet = (props: QrCameraPermissionSheetProps) => (
  <QrCameraPermissionSheetProvider {...props}>
    <Content />
  </QrCameraPermissionSheetProvider>
)

function Content() {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'permission' })
  const { bottomSheetModalRef, onBottomSheetStateChange, onActivatePress, onClosePress } =
    useQrCameraPermissionSheetContext()
  return (
    <CustomBottomSheetModal
      id={QR_CAMERA_PERMISSION_SHEET_MODAL_ID}
      ref={bottomSheetModalRef}
      onChange={onBottomSheetStateChange}
    >
      <SheetMessage
        icon={IconName.PhotoCamera}
        tone="aqua"
        title={t('title')}
        description={t('description')}
        action={{ label: t('activate'), onPress: onActivatePress }}
        wayOut={{ label: t('close'), onPress: onClosePress }}
      />
    </CustomBottomSheetModal>
  )
}
