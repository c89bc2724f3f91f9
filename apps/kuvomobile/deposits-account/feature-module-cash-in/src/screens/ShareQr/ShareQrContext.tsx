import { formatCurrency } from '@kuvo/currency-util-format'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useCaptureScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { createContext, type ReactNode, use, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import type { HostInstance } from 'react-native'
import { useCashInContext } from '../../flow/CashInContext'
import { SESSION_MONITOR_MODULE_NAME, SessionMonitorEvent } from '../../flow/constants'

function useShareQr() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.bre-b-share-qr' })
  const { form, events } = useCashInContext()
  const { amount, qrCodeImageContent = '' } = form.getValues()
  const viewShotRef = useRef<HostInstance>(null)
  const { takeCaptureAndShare } = useCaptureScreen()
  const tell = (result: string) => events.SELECT_DEPOSITS_ACCOUNT_BREB_SEND_QR_SCANNER_RESULT({ result })
  const sharing = useMutation({
    mutationFn: () => takeCaptureAndShare({ part: viewShotRef, format: 'jpg', quality: 0.9 }),
    onSuccess: () => tell('success'),
    onError: (error) => {
      tell('error')
      const tags = { module: SESSION_MONITOR_MODULE_NAME, action: SessionMonitorEvent.CASH_IN_SHARE_QR }
      AppSessionMonitor.captureException(error, { tags })
    },
  })
  return {
    base64QRImage: qrCodeImageContent,
    amount: amount ? formatCurrency(amount) : t('any-amount'),
    accountDisplayName: useAuth().fullName ?? '',
    text: {
      description: t('description'),
      shareLabel: t('share-label'),
      amountLabel: t('amount-label'),
      receiverLabel: t('receiver-label'),
      failed: t('failed'),
    },
    statuses: { isSharing: sharing.isPending, isFailed: sharing.isError },
    viewShotRef,
    handleShare: () => sharing.mutate(),
  }
}

const ShareQrContext = createContext<ReturnType<typeof useShareQr> | null>(null)

export const ShareQrProvider = ({ children }: { children: ReactNode }) => (
  <ShareQrContext value={useShareQr()}>{children}</ShareQrContext>
)

export function useShareQrContext() {
  const code = use(ShareQrContext)
  if (!code) throw new Error('useShareQrContext must be used within a ShareQrProvider')
  return code
}
