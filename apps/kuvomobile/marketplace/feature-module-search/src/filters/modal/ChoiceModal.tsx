import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { ButtonReset, ButtonSubmit, Container, FooterContainer, Title } from './parts'

interface ChoiceModalProps {
  /** Unless the content brings its own. */
  title?: string
  onApply: () => void
  /** Without it there is nothing to take back. */
  onReset?: () => void
  children: ReactNode
}

/** The frame of the modals that hold something else than a group's values. */
export function ChoiceModal({ title, onApply, onReset, children }: ChoiceModalProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.modal' })
  return (
    <Container>
      {title && <Title>{title}</Title>}
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>{children}</ScrollView>
      <FooterContainer>
        <ButtonSubmit onPress={onApply}>{t('apply')}</ButtonSubmit>
        {onReset && <ButtonReset onPress={onReset}>{t('reset')}</ButtonReset>}
      </FooterContainer>
    </Container>
  )
}
