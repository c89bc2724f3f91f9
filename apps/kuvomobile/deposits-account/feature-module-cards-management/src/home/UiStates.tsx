import { CfProductBox, Loading } from '@kuvo/deposits-ui-components'
import { CardType } from '@kuvo/shared-bff-util-documents'
import { RetryNotice } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { AccountCard } from '../data/cards'
import { CardStack } from './CardStack'
import { useCardsHomeContext } from './CardsHomeContext'
import { CardItem, EmptyCardList } from './Fragments'

const useTexts = () => useTranslation('feature-module-cards-management')

const SectionTitle = ({ type }: { type: string }) => (
  <Text.Title variant="section" role="heading">
    {useTexts().t('cards.title', { type })}
  </Text.Title>
)

function ErrorNotice() {
  const { t } = useTexts()
  const { actions } = useCardsHomeContext()
  return (
    <>
      <SectionTitle type={t('cards.product-type.debit')} />
      <RetryNotice onRetry={actions.handleRetry}>
        <Text.Title variant="body">{t('cards.messages.error')}</Text.Title>
        <Text.Body variant="large">{t('cards.messages.error-message')}</Text.Body>
      </RetryNotice>
    </>
  )
}

function Empty() {
  const { t } = useTexts()
  const { actions } = useCardsHomeContext()
  const styles = useStyles()
  const type = t('cards.request.product-type.debit')
  return (
    <>
      <SectionTitle type={type} />
      <CfProductBox handlePress={actions.handleCreateCard} hasButton>
        <View style={styles.invitation}>
          <Text.Title align="center">{t('cards.request.title.cards', { type })}</Text.Title>
          <Text.Body align="center">{t('cards.request.subtitle', { type })}</Text.Body>
          <Button.Primary size="sm" onPress={actions.handleCreateCard}>
            {t('cards.request.actions.add')}
          </Button.Primary>
        </View>
      </CfProductBox>
    </>
  )
}

function Optimal() {
  const { t } = useTexts()
  const { data, isMissing, actions } = useCardsHomeContext()
  const styles = useStyles()
  const productTypes = { debit: t('cards.product-type.debit'), credit: t('cards.product-type.credit') }
  const statuses = {
    active: t('cards.status.active'),
    created: t('cards.status.created'),
    blocked: t('cards.status.blocked'),
    inactive: t('cards.status.inactive'),
    frozen: t('cards.status.frozen'),
  }
  const renderCard = CardItem(actions.handleCardPress, productTypes, statuses)
  const kind = (cardType: CardType, label: string, cards: AccountCard[]) => (
    <View style={styles.kind}>
      <Text.Body>{label}</Text.Body>
      {cards.map((item) => renderCard({ item }))}
      {isMissing(cardType) && <EmptyCardList cardType={cardType} />}
    </View>
  )
  return (
    <>
      <CardStack cards={[...data.physical, ...data.virtual]} />
      <SectionTitle type={t('cards.request.product-type.debit')} />
      <View style={styles.panel}>
        {kind(CardType.Physical, t('cards.type.physical'), data.physical)}
        <View role="separator" style={styles.separator} />
        {kind(CardType.Virtual, t('cards.type.virtual'), data.virtual)}
      </View>
      {data.limitNote ? <Text.Legal align="center">{data.limitNote}</Text.Legal> : null}
    </>
  )
}

export const UiStates = { Empty, Error: ErrorNotice, Loading: () => <Loading />, Optimal }

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  invitation: { alignItems: 'center', gap: theme.Spacing12 },
  panel: { borderRadius: borderRadius['2xl'], backgroundColor: colors.neutral[50] },
  kind: { gap: theme.Spacing16, padding: theme.Spacing20 },
  separator: { height: 1, backgroundColor: colors.neutral[200] },
}))
