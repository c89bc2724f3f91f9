/*
 * Shows a deal's percentage and picture, with a countdown below when its end is known. The card
 * checks the dates when it is mounted and draws nothing for a deal that doesn't hold. Later the
 * countdown reports the end through `onExpired`, which takes the whole card away.
 */
import { Card, Icon, Image, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useMerchantCountdown } from '../hooks/useMerchantCountdown'

interface Deal {
  percentage: number
  imageUrl?: string | null
  startDate?: string | null
  endDate?: string | null
}

/**
 * Null, an empty string and text that can't be parsed all count as no date. As a type guard it
 * also lets the callers use the date as a string.
 */
const isReadable = (date?: string | null): date is string => Boolean(date) && !Number.isNaN(Date.parse(date ?? ''))
/** Before it begins and once it is over, people would pay the full price. */
const holdsNow = ({ startDate, endDate }: Deal, now = Date.now()) =>
  !(isReadable(startDate) && Date.parse(startDate) > now) && !(isReadable(endDate) && Date.parse(endDate) < now)

/** One deal, while it lasts. It leads nowhere and so is no button. */
export function MerchantDeal({ dealItem }: { dealItem: Deal }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.deal-card' })
  const styles = useStyles()
  // Judged once, on mounting; after that only `onExpired` changes it, and only to false. A date
  // that can't be read leaves its side open: with no start and an end tomorrow, the deal holds
  // now.
  const [isHeld, setHeld] = useState(() => holdsNow(dealItem))
  const { percentage, imageUrl, endDate } = dealItem
  // Stands after the hooks, which must run in the same order on every draw.
  if (!isHeld) return null
  return (
    <Card rounded={12} style={styles.card}>
      <Typography variant="HeadlineMdStrong" color="ColorTextBaseDefault" style={styles.title}>
        {t('title', { amount: percentage })}
      </Typography>
      <Image source={{ uri: imageUrl ?? '' }} colorScheme="neutral_strong" style={styles.picture} />
      {isReadable(endDate) && <DealFooter endDate={endDate} onExpired={() => setHeld(false)} />}
    </Card>
  )
}

/** Only this draws again as the seconds pass. */
export function DealFooter({ endDate, onExpired }: { endDate: string; onExpired?: () => void }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.deal-card' })
  const styles = useStyles()
  // The footer is only drawn for an end date that can be read, so the countdown gets one that
  // parses.
  const { getCountdownValue } = useMerchantCountdown(endDate, onExpired)
  return (
    <View style={styles.footer}>
      <Typography variant="BodySmStrong" color="ColorTextBaseWeak">
        {t('footer-text')}
      </Typography>
      <View style={styles.timer}>
        <Icon name="timer-fast" size="xs" color="ColorIconBaseWeak" />
        <Typography variant="CaptionSmStrong" color="ColorTextBaseWeak">
          {getCountdownValue()}
        </Typography>
      </View>
    </View>
  )
}

/**
 * With `height` undefined the ratio sets the height: a picture 320 wide becomes 180 high.
 */
const useStyles = makeStyles((theme) => ({
  card: { flexDirection: 'column', alignItems: 'stretch', gap: theme.Spacing12 },
  title: { marginTop: theme.Spacing4 },
  picture: { width: '100%', height: undefined, aspectRatio: 16 / 9, borderRadius: theme.BorderRadiusRound12 },
  footer: { height: theme.Spacing48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  timer: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
}))
