import { hiddenInRecording } from '@kuvo/data-access-session-monitor'
import { IframeWebView } from '@kuvo/deposits-ui-components'
import { LoadFailed } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, useState } from 'react'
import { View } from 'react-native'
import { useIsAppAway } from './useWhenAppLeaves'

interface SecretPageProps extends Omit<ComponentProps<typeof IframeWebView>, 'source' | 'onRetry' | 'onStylesLoaded'> {
  uri?: string
  isFailed: boolean
  retry: () => void
}

/** A page of the card processor in its place on a screen, and what stands there until it has come. */
export function SecretPage({ uri, isFailed, retry, ...rest }: SecretPageProps) {
  const styles = useStyles()
  const isAway = useIsAppAway()
  const [shown, setShown] = useState<string>()
  if (isFailed) return <LoadFailed onRetry={retry} />
  const isReady = uri !== undefined && shown === uri
  return (
    <View {...hiddenInRecording} style={styles.place}>
      {(!isReady || isAway) && <Skeleton colorScheme="neutral_strong" style={styles.waiting} />}
      {uri && (
        // It opens once: what somebody is typing there waits for them.
        <View testID="secret-page" style={[styles.page, isAway && styles.unseen]}>
          <IframeWebView
            {...rest}
            source={{ uri }}
            waitForStyles
            scrollEnabled={false}
            onStylesLoaded={() => setShown(uri)}
            onRetry={retry}
          />
        </View>
      )}
    </View>
  )
}

const useStyles = makeStyles(() => ({
  place: { flexGrow: 1, minHeight: 320 },
  page: { flexGrow: 1 },
  unseen: { opacity: 0 },
  // In the page's own place, which fills up from above.
  waiting: { position: 'absolute', top: 0, left: 0, right: 0, height: 242, zIndex: 1 },
}))
