/*
 * Wraps three analytics calls in functions, so an event is sent only when its entry is called.
 */
import { ampli } from '@kuvo/data-access-analytics'

export const amplitudeEvents = {
  VIEW_PUSH_ACTIVATION: () => ampli.viewPushActivation(),
  SELECT_ACTIVATE_PUSH_NOTIFICATIONS: () => ampli.selectActivatePushNotifications(),
  SELECT_DISMISS_PUSH_ACTIVATION: () => ampli.selectDismissPushActivation(),
}
