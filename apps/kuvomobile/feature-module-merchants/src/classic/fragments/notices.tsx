/*
 * Three centred notices that can stand where a merchant's products would be, each with its own
 * icon and texts. Two of them only inform, and the one for a web store may also carry a button
 * that leads there. None takes props: the texts come from translations, and the button's flag and
 * handler from the screen context. They share one set of styles, so a change to the spacing moves
 * them all.
 */
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useScreenContext } from '../ScreenContext'

/** In place of the merchant's products while there are none. */
export function MerchantProfileEmptyCarouselFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.empty-carousel' })
  const styles = useStyles()
  return (
    <View testID="merchant-profile-empty-carousel-fragment" style={styles.notice}>
      <View style={styles.box}>
        <Icon name={IconName.Close} />
      </View>
      <Text.Title testID="merchant-profile-empty-carousel-title" align="center">
        {t('title')}
      </Text.Title>
      <Text.Body testID="merchant-profile-empty-carousel-subtitle" align="center">
        {t('subtitle')}
      </Text.Body>
    </View>
  )
}

/** For a merchant who sells on a web store of its own. */
export function MerchantProfileLgfFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.fragment-buttons' })
  const styles = useStyles()
  // The flag decides on the button alone. Without it the icon and both texts still show, so the
  // notice never depends on there being a website to open.
  const { shouldShowWebsiteButton, onPressGoToWebsite } = useScreenContext()
  return (
    <View testID="merchant-profile-lgf-fragment" style={styles.notice}>
      <Icon name={IconName.ArrowCircleUpRight} size={48} />
      <Text.Title testID="merchant-profile-lgf-title" align="center">
        {t('title-online-lgf')}
      </Text.Title>
      <Text.Body testID="merchant-profile-lgf-subtitle" align="center">
        {t('subtitle-online-lgf')}
      </Text.Body>
      {shouldShowWebsiteButton && (
        <Button.Primary testID="merchant-profile-lgf-button" onPress={onPressGoToWebsite}>
          {t('website')}
        </Button.Primary>
      )}
    </View>
  )
}

/** For a merchant who doesn't sell online at all. */
export function MerchantProfileNotLgfFragment() {
  // The same key prefix as in the web store notice: both draw their texts from one group of
  // translations, and only the keys differ.
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.fragment-buttons' })
  const styles = useStyles()
  return (
    <View testID="merchant-profile-not-lgf-fragment" style={styles.notice}>
      <View testID="merchant-profile-not-lgf-icon" style={styles.box}>
        <Icon name={IconName.Info} />
      </View>
      <Text.Title testID="merchant-profile-not-lgf-title" variant="subsection" intensity="strong" align="center">
        {t('title-online-not-lgf')}
      </Text.Title>
    </View>
  )
}

/**
 * `box` is the rounded square behind the small icons; the web store notice does without it, as its
 * icon is drawn at 48 by itself. Width and height are equal, and centring on both axes keeps the
 * icon in the middle.
 */
const useStyles = makeStyles((theme) => ({
  notice: { alignItems: 'center', gap: theme.Spacing8, paddingVertical: theme.Spacing16 },
  box: {
    width: theme.Size48,
    height: theme.Size48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
}))
