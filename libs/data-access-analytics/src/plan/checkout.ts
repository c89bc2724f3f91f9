import { event } from './event'

export const checkoutEvents = {
  selectOriginationFlow: event<{ numberOfCartItems: number; numberOfCartSellers: number; hasDirection: boolean }>(),
  selectTotalDetails: event(),
  selectSubmitAbandonmentQuestionnaire: event<{ reason: string }>(),
}
