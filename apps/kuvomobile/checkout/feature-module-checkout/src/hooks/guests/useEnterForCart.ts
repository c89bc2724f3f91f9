import { AUTH_ACTIONS, useEnter } from '@kuvo/shared-state'
import { CheckoutRoutes } from '@kuvo/util-navigation'
import { useDispatch } from 'react-redux'
import { checkoutActions } from '../../state/checkoutStore'

const redirection = {
  active: true,
  screen: CheckoutRoutes.FEATURE_MODULE_CHECKOUT,
  params: { screen: CheckoutRoutes.FEATURE_MODULE_CHECKOUT_ACCOUNT_VALIDATION },
}

/** A guest's ways to an account, and from there back to their cart. */
export function useEnterForCart() {
  const dispatch = useDispatch()
  const { logIn, signUp } = useEnter()
  const thenReturn = (enter: () => void) => () => {
    dispatch(checkoutActions.waitForLogin())
    dispatch(AUTH_ACTIONS.setAfterLoginRedirection(redirection))
    enter()
  }
  return { logIn: thenReturn(logIn), signUp: thenReturn(signUp) }
}
