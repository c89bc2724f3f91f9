/*
 * Covers its parent with an opaque background and a centred loader; role and aria-busy tell
 * assistive technology that something is still loading.
 */
import { Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'

export function BrowserLoadingState() {
  const styles = useStyles()
  return (
    <View role="status" aria-busy style={styles.cover}>
      <Loader />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
}))
