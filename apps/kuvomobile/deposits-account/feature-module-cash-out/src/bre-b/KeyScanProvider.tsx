import { useCameraAccess } from '@kuvo/code-scanner'
import { isNotFound } from '@kuvo/data-access-graphql'
import { CameraPermissionStatus } from '@kuvo/util-camera'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { CashOutBreBSource, useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'
import { useDecodeBreBQr } from './keys'

const { DENIED, UNDETERMINED } = CameraPermissionStatus

export const KeyScanUIState = {
  OPTIMAL: 'OPTIMAL',
  DENIED_PERMISSIONS: 'DENIED_PERMISSIONS',
  WRONG_DATA: 'WRONG_DATA',
  NOT_FOUND: 'NOT_FOUND',
} as const

type Problem = 'WRONG_DATA' | 'NOT_FOUND'

function useKeyScan() {
  const { setBreBSource } = useCashOutContext()
  const { setValue } = useCashOutForm()
  const { currentPermissions, requestPermissions } = useCameraAccess()
  const { mutateAsync: decode } = useDecodeBreBQr()
  const [problem, setProblem] = useState<Problem>()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  /** A camera reports the code before it many times a second. */
  const last = useRef('')

  // Who was never asked is asked now; who said no has a button.
  const ask = useEffectEvent(() => void requestPermissions().catch(() => {}))
  useEffect(() => {
    if (currentPermissions === UNDETERMINED) ask()
  }, [currentPermissions])

  async function read(content: string) {
    if (!content || content === last.current) return
    last.current = content
    try {
      const { recipient, amount } = await decode(content)
      if (!isInSight() || content !== last.current) return
      setValue('destinationAccount', recipient)
      setValue('amount', amount ?? 0)
      setBreBSource(CashOutBreBSource.QR_CODE)
      navigation.replace(Routes.CASH_OUT_BRE_B_KEY_CONFIRMATION)
    } catch (error) {
      if (content === last.current) setProblem(isNotFound(error) ? 'NOT_FOUND' : 'WRONG_DATA')
    }
  }
  function scanAgain() {
    last.current = ''
    setProblem(undefined)
  }
  return {
    uiState: currentPermissions === DENIED ? KeyScanUIState.DENIED_PERMISSIONS : (problem ?? KeyScanUIState.OPTIMAL),
    handleBarcodeScanned: (content: string) => void read(content),
    handleRequestPermissions: () => void requestPermissions().catch(() => {}),
    handleDismissWrongData: () => setProblem(undefined),
    handleRetry: scanAgain,
  }
}

const KeyScanContext = createContext<ReturnType<typeof useKeyScan> | undefined>(undefined)

export const KeyScanProvider = ({ children }: { children: ReactNode }) => (
  <KeyScanContext value={useKeyScan()}>{children}</KeyScanContext>
)

export function useKeyScanContext() {
  const context = use(KeyScanContext)
  if (!context) throw new Error('useKeyScanContext must be used within a KeyScanProvider')
  return context
}
