import type { LendingData } from '@kuvo/shared-state'
import { createContext, use } from 'react'

/** The credit that the journey knows of, for whatever offers prices by it. */
export const LendingDataContext = createContext<Partial<LendingData>>({})

export const useLendingData = () => use(LendingDataContext)
