/*
 * Draws the offer of a larger credit as a pressable card, with the height and the parts of the
 * benefit cards on the home. The amount stands in the middle, and the foot tells until when the
 * offer holds, if a date is known.
 */
import { Amount } from '@kuvo/ui-components'
import { SceneHouse } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CAROUSEL_CARD_HEIGHT } from '../../benefits/cards/frames'
import { CardFace, FootItem } from '../../benefits/cards/home/CardFace'
import { PressableCard } from '../../benefits/cards/PressableCard'

interface LargerCreditCardProps {
  amount: number
  expirationDate?: string
  onPress: () => void
}

/** The offer of a larger credit with a page of the row to itself. */
export function LargerCreditCard({ amount, expirationDate, onPress }: LargerCreditCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-eligibility.alone' })
  const { colors } = useTheme().uiKit
  // Cuts a space and four digits off the end: `5 March 2031` becomes `5 March`, and a text that
  // ends otherwise stays whole. The formatter has to return a string for a missing date too, as
  // `replace` is called on it directly.
  const date = getFormattedDate(expirationDate, DateFormats.COMPACT_LARGE_DATE).replace(/ \d{4}$/, '')
  // The ternary yields null for an empty date; with `&&` the empty string itself would become a
  // child.
  const foot = (
    <>
      <Text.Title variant="group">{t('label')}</Text.Title>
      {date ? <FootItem icon="timer-fast">{t('until', { date })}</FootItem> : null}
    </>
  )
  return (
    <PressableCard onPress={onPress}>
      <View style={useStyles().card}>
        <CardFace picture={SceneHouse} foot={foot} ruleColor={colors.orange[200]}>
          <Text.Title variant="subsection">{t('title')}</Text.Title>
          <Amount value={amount} size="medium" />
          <Text.Body>{t('description')}</Text.Body>
        </CardFace>
      </View>
    </PressableCard>
  )
}

/**
 * The height is shared with the carousel's cards, so this one lines up with them.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  card: {
    height: CAROUSEL_CARD_HEIGHT,
    borderWidth: 2,
    borderColor: colors.orange[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.orange[100],
  },
}))
