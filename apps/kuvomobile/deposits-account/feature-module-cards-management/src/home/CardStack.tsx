import { makeStyles, withAlpha } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { AccountCard } from '../data/cards'
import { CardDrawing } from '../details/card/CardDrawing'
import { CARD_TYPES } from '../details/card/cardData'

/** All cards of the account as one thing. Their rows below open them. */
export function CardStack({ cards }: { cards: AccountCard[] }) {
  const { t } = useTranslation('feature-module-cards-management')
  const styles = useStyles()
  const [front, back] = cards
  const labelOf = (card: AccountCard) => t(`cards.type.${CARD_TYPES[card.cardType]}`)
  return (
    <View aria-hidden>
      {back && (
        <View style={styles.back}>
          <CardDrawing status={back.cardStatus} label={labelOf(back)} />
          <View style={styles.shade} />
        </View>
      )}
      {front && <CardDrawing status={front.cardStatus} label={labelOf(front)} style={back && styles.front} />}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  // Its upper edge looks out from behind the first one.
  back: { width: '92%', maxWidth: 302, aspectRatio: 329 / 200, alignSelf: 'center' },
  shade: {
    position: 'absolute',
    inset: 0,
    borderRadius: borderRadius['2xl'],
    backgroundColor: withAlpha(colors.kuvo[950], 0.38),
  },
  front: { marginTop: -136 },
}))
