/*
 * Shares the banner's state between the code that sets it and the banner that draws it.
 */
import { createContext, type ReactNode, useState } from 'react'

export type BannerState = 'un-collapsed' | 'collapsed' | 'hide'

interface CollapsibleBannerShared {
  bannerState?: BannerState
  setBannerState?: (state: BannerState) => void
}

/**
 * Both fields are optional because the default is an empty object: outside the provider, readers
 * must cope with a missing state and a missing setter.
 */
export const CollapsibleBannerContext = createContext<CollapsibleBannerShared>({})

export function CollapsibleBannerProvider({ children }: { children: ReactNode }) {
  const [bannerState, setBannerState] = useState<BannerState>('hide')
  return <CollapsibleBannerContext value={{ bannerState, setBannerState }}>{children}</CollapsibleBannerContext>
}
