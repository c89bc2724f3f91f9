/*
 * Draws a pressable box with the template descriptions that answer today's incentives, and leads
 * to the shop's suggestions. The outer component only reads the profile context and spreads it as
 * props. The inner one calls the hook it finds there, hands the incentives to the extractor and
 * joins the descriptions that come back. Without a provider above, or without a single
 * description, nothing is drawn.
 */
import { useInterestFreeIncentives } from '@kuvo/shared-feature-benefits'
import { GradientBox, TagReplacer, Touchable } from '@kuvo/ui-components'
import { Bold, Typography } from '@kuvo/ui-components-mobile-legacy'
import { IconName, NamedIcon } from '@kuvo/ui-icons'
import { makeStyles, palette, useTheme } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { type ProfileContextValue, ProfileMainContext } from './ProfileMainContext'

/** What somebody buys without interest, in the server's words; the way to the shop. */
export function IncentivesBanner() {
  const context = use(ProfileMainContext)
  // A missing context ends here, before the inner component mounts. In one component, the hook
  // taken from the context would have to be called conditionally, which React forbids.
  return context && <Banner {...context} />
}

function Banner({ useIncentivesTemplateRender }: ProfileContextValue) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main' })
  const incentives = useInterestFreeIncentives({ isForToday: true })
  const { extractBuiltTemplates } = useIncentivesTemplateRender()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const theme = useTheme()

  const { builtTemplate } = extractBuiltTemplates({
    screenName: FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN_SCREEN,
    componentName: 'incentives-banner',
    clientIncentives: incentives,
  })
  // An entry whose description is null, undefined or empty becomes an empty array, which flatMap
  // drops. So "A", null, "B" gives "A B", without a double space.
  const description = builtTemplate.flatMap((entry) => entry.description || []).join(' ')
  // This return has to stay below the hooks: the description can come and go between renders, and
  // the number of hooks called must not. An empty template list joins to an empty string and ends
  // here too.
  if (!description) return null

  // By its name: the shop's tab may still show what was open there last.
  const openShop = () =>
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
    })
  return (
    <Touchable onPress={openShop}>
      <GradientBox
        rounded={24}
        spacing={16}
        borderColors={[palette.accent[300], palette.accent[200], palette.brand[200], palette.brand[300]]}
        bgColors={[palette.accent[50], '#FFFFFF', '#FFFFFF', palette.brand[50]]}
      >
        <View style={styles.head}>
          <NamedIcon name={IconName.Gift} size={20} color={theme.ColorIconBaseStrong} />
          <Typography variant="TitleMdStrong">{t('incentives')}</Typography>
        </View>
        <View style={styles.content}>
          <Typography variant="BodySmDefault" style={styles.words}>
            <TagReplacer text={description} tags={{ b: <Bold /> }} />
          </Typography>
          <NamedIcon name={IconName.Right} size={20} color={theme.ColorIconBaseStrong} />
        </View>
      </GradientBox>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    marginTop: theme.Spacing4,
  },
  words: { flexShrink: 1 },
}))
