import { keepOpen, settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'
import { useAuth } from '@kuvo/shared-state'
import { type SnackbarItem, snackbarManager } from '@kuvo/ui-kit'
import { NavigationContainerRefContext } from '@react-navigation/native'
import { use, useEffect } from 'react'

const NEWS = 'news'

/**
 * How a payment ended is known before its person has read it. Whoever closes the app or logs out by then finds it at
 * their next start or login.
 */
export function useNews() {
  const { isLoggedIn } = useAuth()
  const container = use(NavigationContainerRefContext)
  const kept = useOpenIntentions<Omit<SnackbarItem, 'id'>>(NEWS)
  useEffect(() => {
    snackbarManager.surround({
      // A function can't be kept, and its button would do nothing.
      keep: ({ id, onAction, actionLabel, ...news }) =>
        void keepOpen(NEWS, id, onAction ? news : { ...news, actionLabel }),
      forget: ({ id }) => void settleOpen(NEWS, id),
      open: ({ screen, params }) => container?.navigate(screen, params),
    })
  }, [container])
  useEffect(() => {
    if (!isLoggedIn) return
    for (const { reference = '', note } of kept) snackbarManager.tell({ ...note, id: reference })
  }, [isLoggedIn, kept])
}
