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
  const { isErrorGettingKeys, isLoadingKeys } = useBreBContext().status
  return (
    <Layout.Wrapper>
      <Layout.Header onBack={onBack} />
      {isErrorGettingKeys ? <UiStates.Error /> : isLoadingKeys ? <UiStates.Loading /> : <UiStates.Optimal {...words} />}
      {children}
    </Layout.Wrapper>
  )
}
