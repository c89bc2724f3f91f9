import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

/** One at a time, whichever of the app's lists has shown the last one. */
let takeAway = () => {}
let isCartOpen = false

export const addToCartToast = {
  /** Takes the place of the last one. */
  replace(remove: () => void) {
    takeAway()
    takeAway = remove
  },
  isNeeded: () => !isCartOpen,
}

/** For the cart: it shows itself what lies in it, and its total has to be seen. */
export const useTellsWhatIsInCart = () =>
  useFocusEffect(
    useCallback(() => {
      isCartOpen = true
      addToCartToast.replace(() => {})
      return () => {
        isCartOpen = false
      }
    }, []),
  )
