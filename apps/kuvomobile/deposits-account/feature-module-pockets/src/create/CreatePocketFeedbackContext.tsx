import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use } from 'react'
import type { PocketCreationStatus } from '../data/statuses'
import { useLeaveToPockets } from '../layout/useLeaveToPockets'

interface FeedbackParams {
  pocketId?: string
  status?: PocketCreationStatus
}

function useCreatePocketFeedback() {
  const { pocketId, status } = useKuvoRoute<FeedbackParams | undefined>().params ?? {}
  const navigation = useKuvoNavigation()
  return {
    pocketId,
    status,
    // In the result's place: back from the pocket leads to the others.
    navigateToPocket: () => void (pocketId && navigation.replace(Routes.POCKET_DETAIL, { pocketId })),
    navigateToPockets: useLeaveToPockets(),
  }
}

const CreatePocketFeedbackContext = createContext<ReturnType<typeof useCreatePocketFeedback> | null>(null)

export const CreatePocketFeedbackProvider = ({ children }: { children: ReactNode }) => (
  <CreatePocketFeedbackContext value={useCreatePocketFeedback()}>{children}</CreatePocketFeedbackContext>
)

export function useCreatePocketFeedbackContext() {
  const feedback = use(CreatePocketFeedbackContext)
  if (!feedback) throw new Error('useCreatePocketFeedbackContext must be used within a CreatePocketFeedbackProvider')
  return feedback
}
