import { makeStyles } from '@kuvo/ui-theme'
import { useWindowDimensions, View } from 'react-native'
import { ErrorGeneral } from '../screens/ErrorGeneral'
import { MaintenanceMode } from '../screens/MaintenanceMode'
import { MinimumVersion } from '../screens/MinimumVersion'
import { NoConnection } from '../screens/NoConnection'
import { InAppMessage } from '../watchers/InAppMessage'

const nothing = async () => {}

/** The pages that stand in for a journey, each as high as the screen. */
export function ShellGallery() {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const pages = [
    <ErrorGeneral key="error" onRetry={nothing} />,
    <ErrorGeneral key="error-again" onRetry={nothing} hasFailedAgain onLogOut={nothing} />,
    <MaintenanceMode key="maintenance" time="6:00 p. m." text="" onRetry={nothing} />,
    <MinimumVersion key="version" updateUrl="https://example.com" />,
    <NoConnection key="connection" onRetry={nothing} />,
    <InAppMessage
      key="message"
      message={{
        id: 'm-1',
        type: 'in-app',
        title: 'Tu cuota vence el viernes',
        body: 'Págala hoy y sigue con tu cupo al día.',
        url: 'zurezova://screenName=FEATURE_MODULE_PURCHASES',
      }}
      onClose={nothing}
    />,
  ]
  return (
    <View style={styles.column}>
      {pages.map((page) => (
        <View key={page.key} style={{ height }}>
          {page}
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ column: { gap: theme.Spacing24 } }))
