import { UserRole, useAuth } from '@kuvo/shared-state'
import { NAVBAR_DEVICE_MARGIN, NAVBAR_HEIGHT } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { openURLExternally } from '@kuvo/utils'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useFetchEarliestExpiringBenefit } from '../data/queries/benefits'
import { useFetchSuggestionCampaigns } from '../data/queries/home'
import { type BannerBenefit, buildBenefitForBanner } from './buildBenefitForBanner'
import { StickyBanner } from './StickyBanner'

interface BenefitNoticeProps {
  /** So much of the page lies under it; 0 without a notice. Keep it stable. */
  onHeight: (height: number) => void
}

/** The client's discount that ends first, as long as a campaign announces it. */
export function BenefitNotice({ onHeight }: BenefitNoticeProps) {
  const { isLoggedIn, role } = useAuth()
  const enabled = isLoggedIn === true && role === UserRole.CLIENT_USER
  const { data: own } = useFetchEarliestExpiringBenefit({ enabled })
  return own ? <Announced own={own} onHeight={onHeight} /> : null
}

function Announced({ own, onHeight }: BenefitNoticeProps & { own: BannerBenefit }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'benefit-banner' })
  const { data: cards = [] } = useFetchSuggestionCampaigns()
  // Closed, it stays away for this visit.
  const [isClosed, setClosed] = useState(false)
  const campaigns = cards.flatMap(({ extras }) =>
    extras?.benefitId ? [{ id: extras.benefitId, 'ally-name': extras['ally-name'] }] : [],
  )
  const words = buildBenefitForBanner(own, campaigns, (key, values = {}) => String(t(key, values)))
  const isShown = words !== null && !isClosed
  useEffect(() => {
    if (isShown) return () => onHeight(0)
  }, [isShown, onHeight])
  if (!isShown) return null
  const { termsAndConditionsUrl: terms, ...texts } = words
  return (
    <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)} style={styles.place}>
      <StickyBanner
        {...texts}
        icon={IconName.Tag}
        onLinkPress={terms?.startsWith('https://') ? () => void openURLExternally(terms) : undefined}
        onClose={() => setClosed(true)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: NAVBAR_DEVICE_MARGIN + NAVBAR_HEIGHT },
})
