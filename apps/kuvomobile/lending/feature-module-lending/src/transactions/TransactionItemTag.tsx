import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

type Look = 'paid' | 'current' | 'canceled' | 'overdue'

const tagWith = (look: Look) =>
  function StatusTag() {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.bnpl.status' })
    const styles = useStyles()
    return (
      <View style={[styles.tag, styles[look]]}>
        <Typography variant="CaptionSmDefault" color="ColorTextBaseStrong">
          {t(look)}
        </Typography>
      </View>
    )
  }

export const PaidTag = tagWith('paid')
export const CurrentTag = tagWith('current')
export const CanceledTag = tagWith('canceled')
export const OverdueTag = tagWith('overdue')

const tags = new Map([
  ['PAID', PaidTag],
  ['CURRENT', CurrentTag],
  ['CANCELED', CanceledTag],
  ['CANCELLED_BY_ALLY', CanceledTag],
  ['CANCELLED_BY_FRAUD', CanceledTag],
  ['OVERDUE', OverdueTag],
])

/** How a purchase stands; nothing for a status without a tag. */
export function TransactionItemTag({ status }: { status?: string | null }) {
  const StatusTag = tags.get(status ?? '')
  return StatusTag ? <StatusTag /> : null
}

const useStyles = makeStyles((theme) => ({
  tag: {
    alignSelf: 'baseline',
    paddingHorizontal: theme.Spacing8,
    paddingVertical: theme.Spacing2,
    borderRadius: theme.BorderRadiusRoundFull,
  },
  paid: { backgroundColor: theme.ColorBackgroundSuccessWeak },
  current: { backgroundColor: theme.ColorBackgroundPrimaryWeak },
  canceled: { backgroundColor: theme.ColorBackgroundBaseStrongest },
  overdue: { backgroundColor: theme.ColorBackgroundWarningDefault },
}))
