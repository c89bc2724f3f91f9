/*
 * Draws the shop's tab icon and, while the awareness switch is on, a small tag beside it and a
 * tooltip about the zero-interest offer. What goes beyond the icon is steered by the awareness
 * prop, and nothing is remembered here: the tag and the tooltip come and go as new values are
 * handed down.
 */
import { CustomBottomTabIcon } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Tag, Tooltip } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { useMarketplaceAwareness } from '../awareness/useMarketplaceAwareness'

interface MarketplaceTabIconProps {
  focused: boolean
  awareness: ReturnType<typeof useMarketplaceAwareness>
}

export function MarketplaceTabIcon({ focused, awareness }: MarketplaceTabIconProps) {
  const icon = <CustomBottomTabIcon focused={focused} defaultIcon={IconName.Bag} focusedIcon={IconName.BagFilled} />
  // Switched off, the bare icon is returned without a wrapper, so showTag and tooltipVisible count
  // for nothing then.
  if (!awareness.enableMarketplaceAwareness) return icon
  return (
    <View style={styles.tabIconWrapper}>
      {icon}
      {awareness.showTag && <TabIconTag />}
      {/* The bar draws both looks of an icon, one over the other: the hint is there once. */}
      {!focused && <Hint {...awareness} />}
    </View>
  )
}

function TabIconTag() {
  const { t } = useTranslation('feature-journey-authenticated-sas')
  const { tag } = useStyles()
  return (
    // The tab keeps its name; the hint says the same in words.
    <Tag
      aria-hidden
      type="other"
      label={t('tag')}
      backgroundColor={tag.backgroundColor}
      borderColor={tag.backgroundColor}
      textColor={tag.color}
      style={styles.tabIconTag}
    />
  )
}

/**
 * Opens only with both the flag and an offer: with tooltipVisible true and no zeroInterestPromo it
 * stays closed, as its description needs maxInstallment. The empty view is the tooltip's child and
 * fills the wrapper, while the icon itself stays outside.
 */
function Hint({
  tooltipVisible,
  zeroInterestPromo,
  onCtaPress,
  onTooltipDismiss,
}: MarketplaceTabIconProps['awareness']) {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'tooltip.marketplace' })
  return (
    <Tooltip
      visible={tooltipVisible && Boolean(zeroInterestPromo)}
      placement="top"
      title={t('title')}
      description={t('description', { maxInstallment: zeroInterestPromo?.maxInstallment })}
      cta={{ label: t('cta'), action: onCtaPress }}
      closeOnBackgroundPress
      allowChildInteraction={false}
      onDismiss={onTooltipDismiss}
      parentWrapperStyle={StyleSheet.absoluteFill}
    >
      <View style={StyleSheet.absoluteFill} />
    </Tooltip>
  )
}

/**
 * The tag is placed from the wrapper's edges, 6 above the top and 23 past the right one, so it
 * takes no room from the icon.
 */
const styles = StyleSheet.create({
  tabIconWrapper: { position: 'relative' },
  tabIconTag: { position: 'absolute', top: -6, right: -23 },
})

const useStyles = makeStyles(({ uiKit: { colors } }) => ({
  tag: { backgroundColor: colors.orange[400], color: colors.neutral[900] },
}))
