import { ToastsContext, ToastVariant } from '@kuvo/ui-components'
import { use } from 'react'
import { ErrorToast } from './ErrorToast'
import { InfoToast } from './InfoToast'

interface Failure {
  /** Begins the toast's id. */
  purpose: string
  title: string
  description: string
}

/** What the checkout's screens say in passing: that something was done, or that it failed. */
export function useNotices() {
  const { showToast, removeToast } = use(ToastsContext)
  return {
    tell: (description: string) => showToast({ message: <InfoToast description={description} /> }),
    tellFailure({ purpose, title, description }: Failure) {
      const id = `${purpose}-${crypto.randomUUID()}`
      const close = () => removeToast(id)
      const message = <ErrorToast title={title} description={description} onPress={close} />
      showToast({ id, variant: ToastVariant.error, message })
    },
  }
}
