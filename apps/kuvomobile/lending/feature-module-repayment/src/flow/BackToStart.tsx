import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect } from 'react'
import { RepaymentSkeleton } from '../entry/RepaymentSkeleton'

/** Stands for a step that a link opened without what comes before it: the repayment begins at its beginning. */
export function BackToStart() {
  const navigation = useKuvoNavigation()
  useEffect(() => navigation.replace(FeatureModuleLendingRoutes.REPAY), [navigation])
  return <RepaymentSkeleton />
}
