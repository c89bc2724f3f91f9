import { Icon, IconName, NavButton, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useWords } from '../useWords'

const titles = ['settings.title', 'personal-info.title', 'documents.title'] as const

const styles = StyleSheet.create({
  left: { paddingLeft: spacing[4] },
  // Its arrow stands where the page's texts begin.
  back: { marginLeft: -10 },
})

function HandleLeft() {
  const { t } = useTranslation('feature-module-settings')
  const navigation = useKuvoNavigation()
  return (
    <View style={styles.left}>
      <NavButton.Ghost
        size="sm"
        icon={<Icon name={IconName.Left} color="kuvo" />}
        aria-label={t('back')}
        style={styles.back}
        onPress={() => navigation.goBack()}
      />
    </View>
  )
}

/** A screen's title is the key of its text. Where the page names itself, the header says nothing. */
function HandleTitle({ children }: { children?: unknown }) {
  const { t } = useTranslation('feature-module-settings')
  const title = titles.find((key) => key === children)
  return title ? <HeaderTitle>{t(title)}</HeaderTitle> : null
}

/** A menu without any other title on its page. */
export function MenuTitle({ name }: { name: 'security' | 'legal' }) {
  return <HeaderTitle>{useWords(name).title}</HeaderTitle>
}

const HeaderTitle = ({ children }: { children: string }) => (
  <Text.Title variant="body" align="center" accessibilityRole="header">
    {children}
  </Text.Title>
)

export const SettingsHeader = { headerLeftContainerStyle: styles.left, HandleLeft, HandleTitle }
