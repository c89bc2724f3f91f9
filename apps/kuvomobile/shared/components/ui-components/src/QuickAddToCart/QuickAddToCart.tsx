/*
 * Draws the three faces of an add-to-cart button; they hold no state or press handler, so whoever
 * renders them picks the face and handles the touch. All go through `Face`, whose fixed square
 * keeps the button's size the same when one replaces another.
 */
import { Icon, Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface FaceProps {
  /**
   * Serves as part of the `testID` and as the key of the colour: 'loading' gives
   * `quick-add-to-cart-loading-state` and `styles.loading`.
   */
  state: 'default' | 'loading' | 'success'
  children: ReactNode
}

/** The small button that adds a product without opening its page has three. */
function Face({ state, children }: FaceProps) {
  const styles = useStyles()
  return (
    <View testID={`quick-add-to-cart-${state}-state`} style={[styles.square, styles[state]]}>
      {children}
    </View>
  )
}

export const DefaultState = () => (
  <Face state="default">
    <Icon name="shopping-cart" size={24} color="contrast" />
  </Face>
)

export const LoadingState = () => (
  <Face state="loading">
    <Loader size="sm" onDark />
  </Face>
)

export const SuccessState = () => (
  <Face state="success">
    <Icon name="check" size={24} color="contrast" />
  </Face>
)

/**
 * The last three keys must be spelled like the values of `state`, because `Face` looks them up by
 * it.
 */
const useStyles = makeStyles((theme) => ({
  square: {
    width: theme.size[40],
    height: theme.size[40],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.border.radius.round[12],
  },
  default: { backgroundColor: theme.color.background.interactive.default },
  loading: { backgroundColor: theme.color.background.interactive.stronger },
  success: { backgroundColor: theme.color.background.success.default },
}))
