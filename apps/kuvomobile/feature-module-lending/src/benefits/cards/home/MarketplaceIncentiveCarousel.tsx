/*
 * Shows the marketplace's instalment offers under a title, in a row that scrolls sideways. The
 * client's own offers have precedence: the shop's promotion gets a card of its own only when there
 * are none. Otherwise OwnOffer decides for each benefit whether one card tells of both offers or
 * just of the client's.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import type { StandaloneBenefit } from '../../aggregation/items'
import { useBenefitsV2 } from '../../aggregation/useBenefitsV2'
import {
  useCupoIncentiveData,
  useInstallmentsIncentiveData,
  useStandaloneBenefitAsInstallmentsData,
} from '../../aggregation/useInstallmentsIncentiveData'
import { isMarketplaceIncentive } from '../../vocabulary/benefitPredicates'
import { CupoIncentiveCard } from './CupoIncentiveCard'
import { InstallmentsIncentiveCard } from './InstallmentsIncentiveCard'

/**
 * Local to this row, and apart from the constants of the same name that BenefitsCarousel imports.
 */
const CAROUSEL_CONFIG = { CARD_WIDTH: 210, CARD_GAP: 12, HORIZONTAL_PADDING: 16 } as const

/** The offers to buy in instalments: a client's own, or the shop's for everybody else. */
export function MarketplaceIncentiveCarousel() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.marketplace-incentive-carousel' })
  const styles = useStyles()
  // The counterpart of the filter in BenefitsCarousel: what is kept here is left out there, so no
  // benefit shows in both.
  const own = useBenefitsV2().benefits.filter(isMarketplaceIncentive)
  const promotion = useInstallmentsIncentiveData()
  // Without any offer the title goes too, instead of standing above an empty row.
  if (own.length === 0 && !promotion) return null
  return (
    <View style={styles.section}>
      <Text.Title variant="subsection" role="heading">
        {t('title')}
      </Text.Title>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      >
        {own.map((item) => (
          <OwnOffer key={item.id} item={item} />
        ))}
        {own.length === 0 && promotion && (
          <View style={styles.card}>
            <InstallmentsIncentiveCard data={promotion} />
          </View>
        )}
      </ScrollView>
    </View>
  )
}

/** Beside the shop's own offer, if there is one. */
function OwnOffer({ item }: { item: StandaloneBenefit }) {
  // A component for each item, because these hooks take the item and can't be called in a loop
  // whose length changes.
  const styles = useStyles()
  const both = useCupoIncentiveData(item)
  const own = useStandaloneBenefitAsInstallmentsData(item)
  // Asked before the combined card, so an item that yields no instalment data draws nothing,
  // whatever both holds.
  if (!own) return null
  return (
    <View style={styles.card}>
      {both ? <CupoIncentiveCard data={both} /> : <InstallmentsIncentiveCard data={own} />}
    </View>
  )
}

const { CARD_WIDTH, CARD_GAP, HORIZONTAL_PADDING } = CAROUSEL_CONFIG

/**
 * Two cards need 210 + 12 + 210 and twice 16 of padding, 464 without the margins. A narrower row
 * scrolls; in a wider one the cards share the spare width.
 */
const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing12 },
  // As wide as the screen, past the home's margins.
  list: { flexGrow: 0, marginHorizontal: -theme.Spacing24 },
  cards: { flexGrow: 1, gap: CARD_GAP, marginHorizontal: theme.Spacing8, paddingHorizontal: HORIZONTAL_PADDING },
  // One alone takes the whole row.
  card: { width: CARD_WIDTH, flexGrow: 1 },
}))
