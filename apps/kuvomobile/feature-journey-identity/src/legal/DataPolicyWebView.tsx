/*
 * Shows a legal page named by the route's uri parameter, under a floating bar with a back button,
 * the address and a decorative icon. The parameter passes through toLegalPage first, and both the
 * page and the address line use only that result.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { BasicWebView } from './BasicWebView'
import { toLegalPage } from './legalPages'

/** One of the company’s legal pages, with the way back and its address over its foot. */
export function DataPolicyWebView() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'legal' })
  const { goBack } = useKuvoNavigation()
  // The route can be opened without any parameters, hence the optional access below.
  const { params } = useKuvoRoute<{ uri?: string } | undefined>()
  // The match is exact, so a listed address with a query added isn't accepted. In that case, or
  // without a parameter, BasicWebView renders nothing, but the bar and its way back remain.
  const uri = toLegalPage(params?.uri)
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <BasicWebView uri={uri} />
      <View style={styles.bar}>
        <Pressable accessibilityRole="button" accessibilityLabel={t('back')} onPress={goBack} style={styles.circle}>
          <Icon name={IconName.Left} />
        </Pressable>
        <View style={styles.address}>
          <Text.Body color="contrast" numberOfLines={1}>
            {uri}
          </Text.Body>
        </View>
        <View aria-hidden style={styles.circle}>
          <Icon name={IconName.PageInfo} />
        </View>
      </View>
    </SafeAreaView>
  )
}

/**
 * The bar lies over the page rather than below it. With box-none the bar itself takes no touches,
 * so the page can still be scrolled and tapped between the circles and the address.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.color.background.neutral.strong },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing16,
    marginBottom: theme.Spacing24,
    pointerEvents: 'box-none',
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.Spacing48,
    height: theme.Spacing48,
    borderRadius: theme.border.radius.round.full,
    backgroundColor: theme.color.background.neutral.default,
    boxShadow: elevation.floating,
  },
  address: {
    width: '60%',
    padding: theme.Spacing12,
    borderRadius: theme.border.radius.round[24],
    backgroundColor: theme.color.text.neutral.default,
    boxShadow: elevation.floating,
  },
}))
