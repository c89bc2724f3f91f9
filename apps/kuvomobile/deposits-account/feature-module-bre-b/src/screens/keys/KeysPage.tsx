import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import type { ReactNode } from 'react'
import { useBreBContext } from '../../zone/BreBContext'
import { Layout } from '../../zone/Layout'
import { UiStates } from './UiStates'

interface KeysPageProps {
  title: string
  description: string
  onBack?: () => void
  children?: ReactNode
}

/** The account's keys, by what can be done with them. */
export function KeysPage({ onBack, children, ...words }: KeysPageProps) {
  const { status, readKeys } = useBreBContext()
  const { isErrorGettingKeys, isLoadingKeys } = status
  // What took longer than anybody waited for may be done by now.
  useRefetchOnReturn(() => readKeys().catch(() => {}))
  return (
    <Layout.Wrapper>
      <Layout.Header onBack={onBack} />
      {isErrorGettingKeys ? <UiStates.Error /> : isLoadingKeys ? <UiStates.Loading /> : <UiStates.Optimal {...words} />}
      {children}
    </Layout.Wrapper>
  )
}
