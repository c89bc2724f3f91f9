/*
 * Tells a person that their offer was already used, and gives them a button that opens the support
 * contact on WhatsApp.
 */
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** The server tells no more of it than that: whoever misses it finds somebody to ask. */
export function UsedPreapproval() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'preapproval.used' })
  const { handleWhatsappContact } = useContactSupport()
  const styles = useStyles()
  return (
    <View style={styles.words}>
      <Text.Body variant="large">{t('message')}</Text.Body>
      <Button.Secondary size="sm" onPress={() => handleWhatsappContact()}>
        {t('support')}
      </Button.Secondary>
    </View>
  )
}

/**
 * Aligning to the start keeps the button as wide as its text; the default would stretch it across
 * the column.
 */
const useStyles = makeStyles((theme) => ({
  words: { alignItems: 'flex-start', gap: theme.Spacing16 },
}))
