/*
 * Lays out one instalment offer inside IncentiveCardBase: the number in a round badge, the
 * description as a heading beside it and the terms below. It computes nothing, so own and shop
 * offers look alike once they are brought into the shape of InstallmentsIncentiveData.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { InstallmentsIncentiveData } from '../../aggregation/useInstallmentsIncentiveData'
import { IncentiveCardBase, IncentiveTerms } from './IncentiveCardBase'

/** In how many instalments one can buy, where, and until when. */
export function InstallmentsIncentiveCard({ data }: { data: InstallmentsIncentiveData }) {
  const { installments, description, terms, channel, until, isBenefitFromMarketplace, onPress } = data
  const styles = useStyles()
  // The number stands outside of the heading, so the label joins them: 6 and "instalments" are
  // read as "6 instalments". An undefined channelIcon leaves the choice of icon to the base card.
  return (
    <IncentiveCardBase
      channel={channel}
      until={until}
      channelIcon={isBenefitFromMarketplace ? 'bag-filled' : undefined}
      onPress={onPress}
    >
      <View style={styles.row}>
        <View style={styles.sun}>
          <Text.Title variant="screen">{installments}</Text.Title>
        </View>
        <View style={styles.column}>
          <Text.Title
            variant="group"
            role="button"
            accessibilityLabel={`${installments} ${description}`}
            onPress={() => onPress()}
          >
            {description}
          </Text.Title>
        </View>
      </View>
      <IncentiveTerms>{terms}</IncentiveTerms>
    </IncentiveCardBase>
  )
}

/**
 * Equal sides and a full radius make the circle. The column takes the remaining width, so a long
 * description wraps beside it.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  column: { flex: 1 },
  sun: {
    width: theme.Size48,
    height: theme.Size48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.orange[200],
  },
}))
