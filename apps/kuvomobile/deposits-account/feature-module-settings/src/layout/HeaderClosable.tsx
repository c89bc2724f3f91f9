import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { Header, Icon, IconName, Text } from '@kuvo/ui-components-mobile'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'

interface HeaderClosableProps {
  title: string
  /** The savings page is the way out, unless there is another one. */
  onClose?: () => void
}

export function HeaderClosable({ title, onClose }: HeaderClosableProps) {
  const { t } = useTranslation('feature-module-settings')
  const navigation = useKuvoNavigation()
  const openSavings = useOpenSavings()
  return (
    <Header.Root>
      <Header.LeftContent>
        <Header.NavButton
          accessibilityLabel={t('back')}
          iconLeft={<Icon name={IconName.Left} color="interactive" />}
          onPress={() => navigation.goBack()}
        />
      </Header.LeftContent>
      <Header.MainContent>
        <Text.Title variant="body" intensity="strong" accessibilityRole="header" style={styles.title}>
          {title}
        </Text.Title>
      </Header.MainContent>
      <Header.RightContent>
        <Header.NavButton
          accessibilityLabel={t('close')}
          iconLeft={<Icon name={IconName.Close} color="interactive" />}
          onPress={onClose ?? openSavings}
        />
      </Header.RightContent>
    </Header.Root>
  )
}

const styles = StyleSheet.create({ title: { textAlign: 'center' } })
