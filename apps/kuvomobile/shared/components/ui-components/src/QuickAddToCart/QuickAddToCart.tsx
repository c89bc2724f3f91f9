import { Icon, Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** The three faces of the small button that adds a product without opening its page. */
export function DefaultState() {
  const styles = useStyles()
  return (
    <View testID="quick-add-to-cart-default-state" style={[styles.square, styles.ready]}>
      <Icon name="shopping-cart" size={24} color="contrast" />
    </View>
  )
}

export function LoadingState() {
  const styles = useStyles()
  return (
    <View testID="quick-add-to-cart-loading-state" style={[styles.square, styles.loading]}>
      <Loader size="sm" onDark />
    </View>
  )
}

export function SuccessState() {
  const styles = useStyles()
  return (
    <View testID="quick-add-to-cart-success-state" style={[styles.square, styles.added]}>
      <Icon name="check" size={24} color="contrast" />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  square: {
    width: theme.size[40],
    height: theme.size[40],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.border.radius.round[12],
  },
  ready: { backgroundColor: theme.color.background.interactive.default },
  loading: { backgroundColor: theme.color.background.interactive.stronger },
  added: { backgroundColor: theme.color.background.success.default },
}))
