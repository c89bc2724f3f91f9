import { Icon, IconName, NavButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { isTitled, POCKETS_HEADER_TITLE_KEY_BY_SCREEN_NAME } from './titles'

function Left() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.header' })
  const navigation = useKuvoNavigation()
  return (
    <View style={useStyles().left}>
      <NavButton.Ghost
        size="sm"
        icon={<Icon name={IconName.Left} />}
        aria-label={t('back')}
        onPress={() => navigation.goBack()}
      />
    </View>
  )
}

const Right = ({ children }: { children?: ReactNode }) => <View style={useStyles().right}>{children}</View>

/** A screen that isn't in the list has none. */
function Title() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.header' })
  const { name } = useKuvoRoute()
  if (!isTitled(name)) return null
  return (
    <Text.Title align="center" accessibilityRole="header">
      {t(`titles.${POCKETS_HEADER_TITLE_KEY_BY_SCREEN_NAME[name]}`)}
    </Text.Title>
  )
}

/** What the stack puts into its bar. */
export const Header = { Left, Right, Title }

// The icons, not their touch areas, stand where the page's texts begin and end.
const useStyles = makeStyles((theme) => ({
  left: { marginLeft: theme.Spacing8 },
  right: { marginRight: theme.Spacing8 },
}))
