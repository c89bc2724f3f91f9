import { useActiveZuveriLoans, useAppSelector } from '@kuvo/shared-feature-lending'
import { SceneHouse } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { MiniCupoCard, MiniCupoCardVariant } from '../mini-cards/MiniCupoCard'
import { Container, ContentContainer, Description, Footer, Header, Message, Subtitle, Title } from '../mini-cards/parts'
import { AloneCard } from './AloneCard'
import type { FamilyProps } from './MiniEligibility'

const useTexts = (card: string) => useTranslation('feature-module-lending', { keyPrefix: `mini-grande-credit.${card}` })

function CreditUsed() {
  const { t } = useTexts('credit-used')
  return (
    <MiniCupoCard variant={MiniCupoCardVariant.secondary_accent} title={t('title')}>
      <Message>{t('message')}</Message>
      <Description>{t('description')}</Description>
    </MiniCupoCard>
  )
}

function FlexCreditUsed() {
  const { t } = useTexts('flex-credit-used')
  return (
    <Container>
      <ContentContainer>
        <Header>
          <Title>{t('title')}</Title>
        </Header>
        <Subtitle>{t('message')}</Subtitle>
      </ContentContainer>
      <Footer>
        <Description>{t('description')}</Description>
      </Footer>
    </Container>
  )
}

const UseCases = { CreditUsed, FlexCreditUsed }

/** The card for a larger credit in use. */
export function useMiniZuveriCredit() {
  const { userHasActiveZuveriLoans } = useActiveZuveriLoans()
  const isMulti = useAppSelector(({ lending }) => lending.isMultiProductCandidate)
  if (!userHasActiveZuveriLoans) return undefined
  return isMulti ? UseCases.FlexCreditUsed : UseCases.CreditUsed
}

export function MiniZuveriCredit({ isAlone }: FamilyProps) {
  const { t } = useTexts('credit-used')
  const Card = useMiniZuveriCredit()
  if (!Card) return null
  if (!isAlone) return <Card />
  return (
    <AloneCard picture={SceneHouse} foot={<Text.Body>{t('description')}</Text.Body>}>
      <Text.Title variant="subsection">{t('title')}</Text.Title>
      <Text.Body variant="large">{t('message')}</Text.Body>
    </AloneCard>
  )
}
