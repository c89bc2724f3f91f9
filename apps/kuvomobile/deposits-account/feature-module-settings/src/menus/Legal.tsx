import { Text } from '@kuvo/ui-kit'
import { FeatureModuleDepositsSettingsRoutes as Routes } from '@kuvo/util-navigation'
import { StyleSheet, View } from 'react-native'
import { Hooks } from '../hooks/Hooks'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { Menu } from './Menu'

export const LEGAL_OPTIONS = [
  [
    { name: 'superintendencia', screen: Routes.SUPERINTENDENCIA },
    { name: 'account-rules', screen: Routes.SAVING_ACCOUNT_RULES },
    { name: 'personal-data', screen: Routes.PERSONAL_DATA },
    { name: 'privacy-policy', screen: Routes.PRIVACY_POLICY },
  ],
]

export function Legal() {
  const { options, description } = useWords('legal')
  const { builderStacks } = Hooks.useOptionsBuilder(options)
  return (
    <SettingsLayout>
      <View style={styles.content}>
        <Text.Body variant="large">{description}</Text.Body>
        <Menu sections={LEGAL_OPTIONS} builderStacks={builderStacks} />
      </View>
    </SettingsLayout>
  )
}

const styles = StyleSheet.create({ content: { gap: 16 } })
