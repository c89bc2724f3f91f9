import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { MorningWall } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { HeaderBar, HeaderMiddle, HeaderSide } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsBreBRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** A whole page. */
function Wrapper({ style, children, ...rest }: ComponentProps<typeof View>) {
  const { top } = useSafeAreaInsets()
  return (
    <View {...rest} style={[useStyles().page, { paddingTop: top }, style]}>
      <MorningWall />
      {children}
    </View>
  )
}

interface HeaderProps {
  title?: string
  onBack?: () => void
  /** Shows the way to the questions. */
  hasHelp?: boolean
  children?: ReactNode
}

function Header({ title, onBack, hasHelp = false }: HeaderProps) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.header' })
  const navigation = useKuvoNavigation()
  return (
    <HeaderBar>
      <HeaderSide>
        <NavigationButton icon="left" onPress={() => (onBack ?? navigation.goBack)()} />
      </HeaderSide>
      <HeaderMiddle>
        {title ? (
          <Text.Title accessibilityRole="header" align="center">
            {title}
          </Text.Title>
        ) : null}
      </HeaderMiddle>
      <HeaderSide>
        {hasHelp && (
          <NavigationButton
            icon="question"
            accessibilityLabel={t('questions')}
            onPress={() => navigation.navigate(FeatureModuleDepositsBreBRoutes.KEYS_FAQS)}
          />
        )}
      </HeaderSide>
    </HeaderBar>
  )
}

export const Layout = { Header, Wrapper }

const useStyles = makeStyles((theme) => ({ page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest } }))
