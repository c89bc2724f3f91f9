import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { StyleSheet, View } from 'react-native'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'

/** Personal data are changed by support alone. */
export function PersonalInfo() {
  const words = useWords('personal-info')
  const navigation = useKuvoNavigation()
  const { handleWhatsappContactCF } = useContactSupport()
  return (
    <SettingsLayout>
      <View style={styles.message}>
        <Icon name={IconName.Image} size={48} />
        <Text.Title variant="screen" align="center">
          {words['main-info']}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {words.subtitle}
        </Text.Body>
      </View>
      <Button.Secondary isFullWidth onPress={() => navigation.goBack()}>
        {words.actions['go-back']}
      </Button.Secondary>
      <Button.Primary isFullWidth onPress={() => handleWhatsappContactCF()}>
        {words.actions.support}
      </Button.Primary>
    </SettingsLayout>
  )
}

const styles = StyleSheet.create({ message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 } })
