import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

/** Floats over a picture or a page that has no header. */
export function FloatingBackButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles()
  const top = use(SafeAreaInsetsContext)?.top ?? 0
  return (
    <NavigationButton
      icon="left"
      variant="filled"
      colorScheme="white"
      style={[styles.place, { top: top + styles.place.left }]}
      onPress={() => onPress()}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  place: { position: 'absolute', left: theme.Spacing16, zIndex: 1 },
}))
