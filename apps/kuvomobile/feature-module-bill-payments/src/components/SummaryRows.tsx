import { SummaryCard } from '@kuvo/ui-components'
import type { ComponentProps } from 'react'

/** What it is on the left, its value on the right, on a card of its own. */
export const SummaryRows = (props: ComponentProps<typeof SummaryCard.Details>) => (
  <SummaryCard.Root>
    <SummaryCard.Details {...props} />
  </SummaryCard.Root>
)
