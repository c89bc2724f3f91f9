import { CashFlowLayout } from '@kuvo/deposits-ui-components'
import { Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'

interface StepProps {
  /** The one question of the step. */
  question?: string
  /** In the header, for a step whose question is its number. */
  title?: string
  /** False while money is on its way out. */
  canGoBack?: boolean
  /** Over the question. */
  notice?: ReactNode
  children: ReactNode
  footer?: ReactNode
}

/** A step of the transfer, with the way back to the one before. */
export function Step({ question, title, canGoBack = true, notice, children, footer }: StepProps) {
  const navigation = useKuvoNavigation()
  return (
    <CashFlowLayout.Wrapper>
      <CashFlowLayout.Header title={title} onBack={canGoBack ? navigation.goBack : undefined} />
      {notice}
      <CashFlowLayout.Body>
        {question ? (
          <Text.Title variant="screen" intensity="strong" role="heading">
            {question}
          </Text.Title>
        ) : null}
        {children}
      </CashFlowLayout.Body>
      {footer && <CashFlowLayout.Footer>{footer}</CashFlowLayout.Footer>}
    </CashFlowLayout.Wrapper>
  )
}
