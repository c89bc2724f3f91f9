/*
 * Draws a row of an icon and a sentence whose link opens the terms outside the app. In contrast to
 * TermsConditions it knows no challenge and brings a general address of its own.
 */
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { TERMS_AND_CONDITIONS } from '../vocabulary/benefitCardConstants'

interface TermsConditionsLinkProps {
  /** Of other terms than those of all challenges; an empty one opens nothing. */
  customUrl?: string
}

/**
 * The default steps in for undefined alone, so any string a caller passes is kept as it is, and
 * the handler has to check it again before opening.
 */
export function TermsConditionsLink({ customUrl = TERMS_AND_CONDITIONS.RETO_DEL_MES }: TermsConditionsLinkProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.included' })
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Icon name="description" />
      <Text.Body variant="large" style={styles.text}>
        {t('apply')}{' '}
        <Text.Interactive
          variant="large"
          color="interactive"
          role="link"
          onPress={() => customUrl && void openURLExternally(customUrl)}
        >
          {t('terms-and-conditions')}
        </Text.Interactive>
      </Text.Body>
    </View>
  )
}

/**
 * `flex: 1` holds the sentence to the room beside the icon, so that a long one wraps instead of
 * running out of the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  text: { flex: 1 },
}))
