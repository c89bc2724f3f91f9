import { RetryNotice } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface FailedListsProps {
  /** Queries whose answers a form offers to choose from. */
  lists: readonly { isLoadingError: boolean; refetch: () => unknown }[]
  /** What couldn't be loaded, in place of the usual words. */
  text?: string
}

/** Says that something to choose from is missing, and asks for that again. Nothing while all is there. */
export function FailedLists({ lists, text }: FailedListsProps) {
  const { t } = useTranslation('shared-feature-location')
  const failed = lists.filter(({ isLoadingError }) => isLoadingError)
  if (failed.length === 0) return null
  return (
    <RetryNotice onRetry={() => failed.forEach(({ refetch }) => void refetch())}>
      <Text.Body>{text ?? t('options-failed')}</Text.Body>
    </RetryNotice>
  )
}
