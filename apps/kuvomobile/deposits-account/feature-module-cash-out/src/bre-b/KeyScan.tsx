import { CodeScanner } from '@kuvo/code-scanner'
import { Banner, Button, snackbar, Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { Step } from '../components/Step'
import { KeyScanProvider, useKeyScanContext } from './KeyScanProvider'

/** Reads whom the money is for from a code. */
export const KeyScan = () => (
  <KeyScanProvider>
    <Content />
  </KeyScanProvider>
)

function Content() {
  const State = UiStates[useKeyScanContext().uiState]
  return <State />
}

/** The camera reads on while it says what was wrong with the last code. */
function Scanning() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.bre-b-scan' })
  const { uiState, isUnread, handleBarcodeScanned, handleDismissWrongData } = useKeyScanContext()
  const navigation = useKuvoNavigation()
  function leaveCamera() {
    snackbar({ description: t('no-camera') })
    navigation.goBack()
  }
  return (
    <CodeScanner
      subtitle={t('subtitle')}
      onRead={handleBarcodeScanned}
      onCameraFailure={leaveCamera}
      onClose={navigation.goBack}
      notice={
        uiState === 'WRONG_DATA' && (
          <Banner
            role="alert"
            type="danger"
            title={isUnread ? t('unread.title') : t('status.wrong-data.title')}
            description={isUnread ? t('unread.subtitle') : t('status.wrong-data.subtitle')}
            onClose={handleDismissWrongData}
          />
        )
      }
    />
  )
}

function DeniedPermissions() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.bre-b-scan.status.denied-permissions',
  })
  const { handleRequestPermissions } = useKeyScanContext()
  return (
    <Message
      title={t('title')}
      subtitle={t('subtitle')}
      action={t('actions.enable')}
      onPress={handleRequestPermissions}
    />
  )
}

function NotFound() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.bre-b-scan.status.not-found' })
  const { handleRetry } = useKeyScanContext()
  return <Message title={t('title')} subtitle={t('subtitle')} action={t('actions.try-again')} onPress={handleRetry} />
}

const UiStates = { OPTIMAL: Scanning, WRONG_DATA: Scanning, DENIED_PERMISSIONS: DeniedPermissions, NOT_FOUND: NotFound }

interface MessageProps {
  title: string
  subtitle: string
  action: string
  onPress: () => void
}

const Message = ({ title, subtitle, action, onPress }: MessageProps) => (
  <Step
    footer={
      <Button.Primary isFullWidth onPress={onPress}>
        {action}
      </Button.Primary>
    }
  >
    <Text.Display intensity="strong" role="heading">
      {title}
    </Text.Display>
    <Text.Body variant="large">{subtitle}</Text.Body>
  </Step>
)
