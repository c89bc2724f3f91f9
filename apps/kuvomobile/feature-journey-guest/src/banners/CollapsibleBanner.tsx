import { useEnter } from '@kuvo/shared-state'
import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { CollapsedContent } from './CollapsedContent'
import { CollapsibleBannerContext } from './CollapsibleBannerContext'
import { GetStartedCard } from './GetStartedCard'
import { SeasonGround } from './SeasonGround'

/** Floats over the tab bar on the screens that have no way to an account of their own. */
export function CollapsibleBanner() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'getStarted' })
  const { bannerState = 'hide' } = use(CollapsibleBannerContext)
  const { signUp } = useEnter()
  if (bannerState === 'hide') return null
  return (
    // It waits for a moment: some screens are only passed.
    <Animated.View key={bannerState} entering={FadeIn.delay(100)} style={styles.place}>
      {bannerState === 'un-collapsed' ? (
        <GetStartedCard />
      ) : (
        <SeasonGround>
          <CollapsedContent text={t('preapproval')} icon={IconName.Right} onClickGetPreapproval={signUp} />
        </SeasonGround>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, bottom: NAVBAR_TOTAL_MARGIN },
})
