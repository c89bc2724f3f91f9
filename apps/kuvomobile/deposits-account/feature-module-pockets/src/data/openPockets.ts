import type { OpenIntention } from '@kuvo/data-access-graphql'
import type { CreatePocketInput } from '@kuvo/shared-bff-util-documents'

/** The record of what is open knows a pocket by this, from the press until its person knows how it went. */
export const POCKET_CREATION = 'pocket-creation'

/** By which one is told from another. The record keeps no more than a digest: a name may say a lot. */
export const wantedOf = ({ name, category, icon, initialTransferAmount }: Partial<CreatePocketInput>) => ({
  name,
  category,
  icon,
  amount: initialTransferAmount ?? 0,
})

export type WantedPocket = ReturnType<typeof wantedOf>

export interface CreationNote {
  /** The savings account that the first money comes from. */
  accountId: string
  amount: number
}

export type OpenCreation = OpenIntention<CreationNote>
