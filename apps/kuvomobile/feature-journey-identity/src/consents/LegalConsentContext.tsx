/*
 * Keeps in React state which consents have been ticked and from which entrance, and shares both
 * through context. Screens toggle entries in the map; storeConsents later hands the accepted ones
 * to the registration mutation, and the state is emptied once that succeeds or when reset is
 * called.
 */
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { createContext, type ReactNode, use, useState } from 'react'
import { useRegisterLegalConsents } from './data/useRegisterLegalConsents'
import { type Consents, Source } from './types'
import { useIsConsentScreenRelease } from './useIsConsentScreenRelease'

export type LegalConsentContextValue = {
  source: Source
  consents: Consents
  setSource: (source: Source) => void
  getConsent: (type: string) => boolean
  toggleConsent: (type: string, legalEntity: LegalEntity) => void
  /** Whoever starts next starts with nothing accepted. */
  reset: () => void
  /** Registers what was accepted; for whoever has just logged in. The login doesn't wait for it. */
  storeConsents: () => Promise<void>
}

const nothing: Consents = new Map()

/**
 * Used where no provider stands above: reads answer false and the actions do nothing.
 */
const LegalConsentContext = createContext<LegalConsentContextValue>({
  source: Source.LOGIN,
  consents: nothing,
  setSource: () => {},
  getConsent: () => false,
  toggleConsent: () => {},
  reset: () => {},
  storeConsents: () => Promise.resolve(),
})

export const useLegalConsent = () => use(LegalConsentContext)

/** What a person accepts on their way in, until they are in. */
export function LegalConsentProvider({ children }: { children: ReactNode }) {
  const { isConsentScreenRelease } = useIsConsentScreenRelease()
  const { mutate } = useRegisterLegalConsents()
  const [source, setSource] = useState<Source>(Source.LOGIN)
  const [consents, setConsents] = useState(nothing)

  function reset() {
    setSource(Source.LOGIN)
    setConsents(nothing)
  }

  const value: LegalConsentContextValue = {
    source,
    consents,
    setSource,
    getConsent: (type) => consents.get(type)?.value ?? false,
    // Works on a copy, because React skips an update that returns the same object. A first toggle
    // gives true, a second gives false but leaves the entry in the map.
    toggleConsent: (type, legalEntity) =>
      setConsents((current) => new Map(current).set(type, { value: !current.get(type)?.value, legalEntity })),
    reset,
    // With an empty list the mutation still runs, so consents noted at an earlier login get their
    // next chance. The ticks stay until onSuccess.
    storeConsents: async () => {
      if (!isConsentScreenRelease) return
      const accepted = [...consents].filter(([, { value }]) => value)
      const items = accepted.map(([type, { legalEntity }]) => ({ type, source, legalEntity }))
      mutate(items, { onSuccess: reset })
    },
  }
  return <LegalConsentContext value={value}>{children}</LegalConsentContext>
}
