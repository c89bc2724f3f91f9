import { useAuth } from '@kuvo/shared-state'
import { FeatureModuleDepositsSettingsRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import type { UseMutationResult } from '@tanstack/react-query'
import { isUnknown, wordsOf } from '../data-access/RefusedError'
import { useWords } from '../useWords'

/** Has a document sent to the person's e-mail, and says so; or why not. */
export function useDocumentSending<Input>({
  mutate,
  isPending,
  error,
}: Pick<UseMutationResult<unknown, Error, Input>, 'mutate' | 'isPending' | 'error'>) {
  const { email } = useAuth()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const { failed, unsure } = useWords('documents-components').footer
  return {
    send: (input: Input) =>
      mutate(input, { onSuccess: () => isInSight() && navigation.navigate(Routes.DOCUMENT_SENT) }),
    isSendingDocument: isPending,
    /** Nobody without an address is promised a letter. */
    hasAddress: Boolean(email),
    handleAddAddress: () => navigation.navigate(Routes.PERSONAL_INFO),
    failure: error ? (isUnknown(error) ? unsure : wordsOf(error, failed)) : undefined,
  }
}
