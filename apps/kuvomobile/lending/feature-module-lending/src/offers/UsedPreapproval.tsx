import { EmptyState } from '@kuvo/ui-components'
import { SceneWallet } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'preapproval.used' })

/** The server tells no more of it than that: whoever misses it finds somebody to ask. */
export function UsedPreapproval() {
  const { t } = useTexts()
  return (
    <View style={useStyles().words}>
      <Text.Body variant="large">{t('message')}</Text.Body>
      <AskSupport />
    </View>
  )
}

/** The same where there is nothing else to see. */
export function UsedPreapprovalPage() {
  const { t } = useTexts()
  return <EmptyState Scene={SceneWallet} title={t('title')} description={t('description')} action={<AskSupport />} />
}

function AskSupport() {
  const { t } = useTexts()
  const { handleWhatsappContact } = useContactSupport()
  return (
    <Button.Secondary size="sm" onPress={() => handleWhatsappContact()}>
      {t('support')}
    </Button.Secondary>
  )
}

const useStyles = makeStyles((theme) => ({
  words: { alignItems: 'flex-start', gap: theme.Spacing16 },
}))
