import { useAppSelector } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import { createElement, memo } from 'react'
import { DebtUpdating } from './DebtUpdating'
import { PaymentUnderWay } from './PaymentUnderWay'
import { useOpenRepayment } from './useOpenRepayment'
import { RepayHooks } from './useRepayFactory'

const useCases = {
  HOME: { entryPoint: null, border: true, extended: false },
  CREDITS: { entryPoint: EntryPoint.PAYMENTS, border: false, extended: true },
}

/** What the next payment is, and the way to pay it. */
export const Repay = memo(function Repay({ useCase = 'HOME' }: { useCase?: keyof typeof useCases }) {
  const { entryPoint, border, extended } = useCases[useCase]
  const isDebtOutdated = useAppSelector(({ lending }) => lending.isDebtOutdated)
  const { build } = RepayHooks.useRepayFactory(extended)
  const handlePress = useOpenRepayment(entryPoint)
  const Variant = build()
  if (!Variant) return null
  if (isDebtOutdated) return <DebtUpdating border={border} />
  return (
    <>
      <PaymentUnderWay />
      {createElement(Variant, { border, handlePress })}
    </>
  )
})
