import { useGoHome, useKuvoNavigation } from '@kuvo/util-navigation'

/** Back to where the enrolment was opened from, or home. */
export function useLeaveEnrollment() {
  const stack = useKuvoNavigation().getParent()
  const goHome = useGoHome()
  return () => (stack?.canGoBack() ? stack.goBack() : goHome())
}
