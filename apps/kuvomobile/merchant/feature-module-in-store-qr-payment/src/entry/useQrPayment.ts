import { useCameraAccess } from '@kuvo/code-scanner'
import { ampli } from '@kuvo/data-access-analytics'
import { OrchestratorStepName, useStartOrchestratorFlow } from '@kuvo/shared-feature-orchestrator-flow'
import { CameraPermissionStatus } from '@kuvo/util-camera'
import { FeatureModuleQrScannerRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type QrFailure, qrFailureOf } from '../data/qrFailureOf'
import { useSubmitQrPayload } from '../data/submitQrPayload'
import { scanRequest } from '../scanner/scanRequest'
import { ON_HOME } from '../sheets/useQrSheet'

/** What lies over the home: nothing, a sheet before the camera, the wait after it, or why it was in vain. */
type Stage = 'explanation' | 'permission' | 'settings' | 'submission' | QrFailure

const { GRANTED, DENIED } = CameraPermissionStatus

/** Leads from the button over the camera into the journey in which a payment is confirmed. */
export function useQrPayment() {
  const navigation = useKuvoNavigation()
  const { currentPermissions, requestPermissions } = useCameraAccess()
  const { mutateAsync: submitQrPayload } = useSubmitQrPayload()
  const { startOrchestratorFlow } = useStartOrchestratorFlow()
  const [stage, setStage] = useState<Stage>()

  const latest = useRef<object>(undefined)
  /** The answer tells whether somebody still waits for what was begun here. */
  function beginWait() {
    const own = {}
    latest.current = own
    return () => latest.current === own
  }
  function leave() {
    latest.current = undefined
    setStage(undefined)
  }
  const quit = useEffectEvent(leave)
  useEffect(() => {
    const stop = navigation.addListener('blur', () => quit())
    return () => {
      stop()
      quit()
    }
  }, [navigation])

  function openCamera() {
    leave()
    scanRequest.open({ onRead: pay, onCameraFailure: () => setStage('camera_unavailable') })
    navigation.navigate(FeatureModuleQrScannerRoutes.FEATURE_MODULE_QR_SCANNER_CAMERA)
  }

  async function scan() {
    leave()
    if (currentPermissions === GRANTED) return openCamera()
    // A phone asks once. Whoever has refused has to go to its settings.
    if (currentPermissions !== DENIED) {
      const isWanted = beginWait()
      const answer = await requestPermissions().catch(() => DENIED)
      if (!isWanted()) return
      if (answer === GRANTED) return openCamera()
    }
    setStage('permission')
  }

  function openSettings() {
    setStage('settings')
    void requestPermissions().catch(() => {})
  }
  const goOn = useEffectEvent(() => {
    if (stage === 'permission' || stage === 'settings') openCamera()
  })
  useEffect(() => {
    if (currentPermissions === GRANTED) goOn()
  }, [currentPermissions])

  async function pay(qrPayload: string) {
    const isWanted = beginWait()
    setStage('submission')
    try {
      const { applicationId, qrTransactionId } = await submitQrPayload({ qrPayload })
      if (!isWanted()) return
      leave()
      startOrchestratorFlow({
        processId: applicationId,
        initialStepKey: OrchestratorStepName.RETRIEVE_DEVICE_CONTEXT,
        initialStepPayload: { qrTransactionId },
      })
    } catch (error) {
      if (!isWanted()) return
      const errorType = qrFailureOf(error)
      // The sheet is there already, and tells only of what it has opened with.
      ampli.viewQrScannerError({ errorType, ...ON_HOME })
      setStage(errorType)
    }
  }

  return { stage, explain: () => setStage('explanation'), scan, openSettings, leave }
}
