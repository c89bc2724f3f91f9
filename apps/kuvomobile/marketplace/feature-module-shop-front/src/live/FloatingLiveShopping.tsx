import { SHOP_FEATURE_TOGGLES, useDynamicToggle } from '@kuvo/data-access-feature-toggle'
import { openInShop } from '@kuvo/shared-hooks'
import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { LiveShoppingButton } from './LiveShoppingParts'
import { LiveShoppingTooltip } from './LiveShoppingTooltip'
import { useLiveShoppingV2 } from './useLiveShoppingV2'

interface FloatingProps {
  /** The height of the notice that stands over the tab bar. */
  above: number
  /** Hears how high it is, help and button. */
  onHeight: (height: number) => void
}

/** The way to a running broadcast, over the page once its video has left the screen. */
export function FloatingLiveShopping(props: FloatingProps) {
  const isOn = useDynamicToggle({ toggleName: SHOP_FEATURE_TOGGLES.IS_LIVE_SHOPPING_ENABLED })
  return isOn ? <WhileItRuns {...props} /> : null
}

/** The help is read once, and needn't come again before the app does. */
let isHelpClosed = false

function WhileItRuns({ above, onHeight }: FloatingProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  const navigation = useKuvoNavigation()
  const { isVideoEnabled } = useLiveShoppingV2()
  const [hasHelp, setHasHelp] = useState(!isHelpClosed)
  if (!isVideoEnabled) return null
  function closeHelp() {
    isHelpClosed = true
    setHasHelp(false)
  }
  return (
    <View
      style={[styles.place, { bottom: NAVBAR_TOTAL_MARGIN + 70 + above }]}
      onLayout={({ nativeEvent: { layout } }) => onHeight(layout.height)}
    >
      {hasHelp && (
        <LiveShoppingTooltip title={t('tooltip.title')} description={t('tooltip.description')} onClose={closeHelp} />
      )}
      <LiveShoppingButton
        variant="INTERACTIVE"
        title={t('open')}
        onPress={() => openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
})
