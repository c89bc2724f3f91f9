import { useState } from 'react'

/** Before somebody is led to their bank they have a moment to think again. */
export function usePseConfirmation() {
  const [pending, setPending] = useState<{ checkoutId?: string }>()
  return {
    isPseConfirmationVisible: pending !== undefined,
    pendingCheckoutId: pending?.checkoutId,
    showPseConfirmation: (checkoutId?: string) => setPending({ checkoutId }),
    cancelPseConfirmation: () => setPending(undefined),
  }
}
