import { useCameraAccess } from '@kuvo/code-scanner'
import { failureOf, isNotFound } from '@kuvo/data-access-graphql'
import { CameraPermissionStatus } from '@kuvo/util-camera'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { CashOutBreBSource, useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'
import { isAnswer, useDecodeBreBQr } from './keys'

const { DENIED, UNDETERMINED } = CameraPermissionStatus

export const KeyScanUIState = {
  OPTIMAL: 'OPTIMAL',
  DENIED_PERMISSIONS: 'DENIED_PERMISSIONS',
  WRONG_DATA: 'WRONG_DATA',
  NOT_FOUND: 'NOT_FOUND',
} as const

/** `unread`: nobody could be asked about the code, which says nothing about it. */
type Problem = 'WRONG_DATA' | 'NOT_FOUND' | 'unread'

/** Until a code that couldn't be asked about is read again. */
const PAUSE_MS = 3000

function problemOf(error: unknown): Problem {
  if (isNotFound(error)) return 'NOT_FOUND'
  return isAnswer(error) || failureOf(error) === 'refused' ? 'WRONG_DATA' : 'unread'
}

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
      if (content !== last.current) return
      const problem = problemOf(error)
      setProblem(problem)
      if (problem === 'unread') setTimeout(forget, PAUSE_MS, content)
    }
  }
  function forget(content: string) {
    if (content === last.current) last.current = ''
  }
  function scanAgain() {
    last.current = ''
    setProblem(undefined)
  }
  const found = problem === 'unread' ? KeyScanUIState.WRONG_DATA : (problem ?? KeyScanUIState.OPTIMAL)
  return {
    uiState: currentPermissions === DENIED ? KeyScanUIState.DENIED_PERMISSIONS : found,
    isUnread: problem === 'unread',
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
