import type { LendingIncentive } from '@kuvo/shared-state'
import { createContext } from 'react'

interface Request {
  screenName: string
  componentName: string
  clientIncentives: LendingIncentive[]
}

/** What a journey hands to the profile's pages. The hook has to stay the same from draw to draw. */
export interface ProfileContextValue {
  /** The server's words for somebody's incentives. */
  useIncentivesTemplateRender: () => {
    extractBuiltTemplates: (request: Request) => {
      builtTemplate: { title?: string | null; description?: string | null }[]
    }
  }
}

export const ProfileMainContext = createContext<ProfileContextValue | null>(null)
