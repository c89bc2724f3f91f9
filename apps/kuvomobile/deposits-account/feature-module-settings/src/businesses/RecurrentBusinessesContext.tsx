/*
 * Holds the list of recurrent businesses and removes them optimistically: a row disappears as soon
 * as removal starts and returns only if that turns out to have failed. The screen reads all of it
 * through the context, and the modal gets its handlers from here.
 */
import { isNotFound } from '@kuvo/data-access-graphql'
import type { GetRecurringBusinessesQuery } from '@kuvo/shared-bff-util-documents'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { snackbar } from '@kuvo/ui-kit'
import { useIsInSight } from '@kuvo/util-navigation'
import { type ReactNode, use, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { isUnknown } from '../data-access/RefusedError'
import { Hooks } from '../hooks/Hooks'
import { screenContext } from '../screenContext'
import { RemoveRecurrentBusinessModal } from './RemoveRecurrentBusinessModal'

type Business = GetRecurringBusinessesQuery['getRecurringBusinesses']['businesses'][number]

function useRecurrentBusinesses() {
  const { data, isPending, isLoadingError, refetch } = Hooks.useGetRecurringBusinesses()
  const { mutateAsync } = Hooks.useRemoveRecurringBusiness()
  const { showModal, hideModal } = use(ModalContext)
  const isInSight = useIsInSight()
  const { t } = useTranslation('feature-module-settings', { keyPrefix: 'recurrent-businesses' })
  // Codes hidden from the list. After a successful removal the code stays in, so the row can't
  // reappear from data that is still old.
  const [leaving, setLeaving] = useState<readonly string[]>([])

  async function remove({ code, name }: Business) {
    // Updates from the previous value, so removals running side by side don't overwrite one
    // another's codes.
    setLeaving((codes) => [...codes, code])
    try {
      await mutateAsync({ code })
    } catch (error) {
      // One that isn't there any more needs no removal.
      if (isNotFound(error)) return
      // A lost answer isn't a no: the list tells.
      const list = await refetch()
      // If the removal of code A fails but the fresh list holds only B and C, A is gone after all
      // and stays hidden without a message.
      if (!list.isError && !list.data?.businesses.some((known) => known.code === code)) return
      setLeaving((codes) => codes.filter((known) => known !== code))
      // Unsure needs both: the list couldn't be fetched and the error is of the unknown kind. A
      // list that still contains the business means it failed.
      const words = list.isError && isUnknown(error) ? 'remove-modal.unsure' : 'remove-modal.failed'
      // The row comes back in any case; only the message depends on the screen being in sight.
      if (isInSight()) snackbar({ description: t(words, { name }) })
    }
  }

  return {
    statuses: { isLoading: isPending, isError: isLoadingError },
    data: data && { businesses: data.businesses.filter(({ code }) => !leaving.includes(code)) },
    handleRetry: () => void refetch(),
    showRemoveRecurrentBusinessModal: (business: Business) =>
      showModal({
        content: (
          <RemoveRecurrentBusinessModal
            businessName={business.name}
            handleClose={hideModal}
            handleRemoveRecurrentBusiness={() => void remove(business)}
          />
        ),
        onCancel: hideModal,
      }),
  }
}

const { Context, useScreenContext: useRecurrentBusinessesContext } =
  screenContext<ReturnType<typeof useRecurrentBusinesses>>('RecurrentBusinesses')

export { useRecurrentBusinessesContext }

/**
 * The hook runs once here, so all readers beneath share one set of hidden codes.
 */
export const RecurrentBusinessesProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useRecurrentBusinesses()}>{children}</Context>
)
