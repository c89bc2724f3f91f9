import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { CartPackage, ShippingOption } from '../../../data/types'
import { useNotices } from '../../../feedback/useNotices'
import { usePurchaseSummaryContext } from '../PurchaseSummaryContext'

interface Group {
  data: ShippingOption[]
  packageId: CartPackage['id']
}

/** The delivery of one package: the server's cart decides, and what is on its way to it shows already. */
export function usePurchaseRadioShippingContainer({ data, packageId }: Group) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts.update-option-error' })
  const { updateShippingOption } = usePurchaseSummaryContext()
  const { tellFailure } = useNotices()
  const [pending, setPending] = useState<string>()
  const latest = useRef(0)

  async function handleOnValueChange(value: string) {
    latest.current += 1
    const choice = latest.current
    setPending(value)
    try {
      await updateShippingOption({ selectedShippingOptions: [{ packageId, optionId: String(value) }] })
    } catch {
      tellFailure({ purpose: 'update-option-error-toast', title: t('title'), description: t('description') })
    }
    // A later choice is still on its way.
    if (choice === latest.current) setPending(undefined)
  }

  return { selectedValue: pending ?? data.find(({ selected }) => selected)?.id ?? '', handleOnValueChange }
}
