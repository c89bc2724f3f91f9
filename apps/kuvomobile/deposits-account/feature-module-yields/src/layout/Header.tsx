import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsYieldsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export const YIELDS_HEADER_TITLE_KEY_BY_SCREEN_NAME = {
  [Routes.YIELDS_SUMMARY]: 'summary',
  [Routes.YIELDS_DETAILS]: 'details',
  [Routes.YIELDS_INFO]: 'info',
  [Routes.YIELDS_FAQ]: 'faq',
} as const

const isTitled = (name: string): name is keyof typeof YIELDS_HEADER_TITLE_KEY_BY_SCREEN_NAME =>
  Object.hasOwn(YIELDS_HEADER_TITLE_KEY_BY_SCREEN_NAME, name)

const look = { size: 'md', colorScheme: 'primary', variant: 'subtle' } as const

function Back() {
  const navigation = useKuvoNavigation()
  return (
    <View style={useStyles().left}>
      <NavigationButton {...look} icon="left" onPress={() => navigation.goBack()} />
    </View>
  )
}

function Info() {
  const { t } = useTranslation('feature-module-yields', { keyPrefix: 'yields.screens' })
  const navigation = useKuvoNavigation()
  return (
    <View style={useStyles().right}>
      <NavigationButton
        {...look}
        icon="question"
        aria-label={t('faq.header.title')}
        onPress={() => navigation.navigate(Routes.YIELDS_FAQ)}
      />
    </View>
  )
}

function Title() {
  const { t } = useTranslation('feature-module-yields', { keyPrefix: 'yields.screens' })
  const { name } = useKuvoRoute()
  if (!isTitled(name)) return null
  return (
    <Text.Title align="center" accessibilityRole="header">
      {t(`${YIELDS_HEADER_TITLE_KEY_BY_SCREEN_NAME[name]}.header.title`)}
    </Text.Title>
  )
}

export const Header = { Back, Info, Title }
export const Layout = { Header }

const useStyles = makeStyles((theme) => ({
  left: { marginLeft: theme.Spacing8 },
  right: { marginRight: theme.Spacing8 },
}))
