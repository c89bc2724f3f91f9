/*
 * Stacks a translated heading and description from the left edge. It takes no props and reads no
 * state, so the caller decides when it applies.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Greets whoever has no credit line yet, where the credits will stand. */
export function CreditsPlaceholderScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'credits-placeholder' })
  const styles = useStyles()
  return (
    <View style={styles.column}>
      <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong" style={styles.title}>
        {t('title')}
      </Typography>
      <Typography variant="BodyMdDefault" color="ColorTextBaseDefault">
        {t('description')}
      </Typography>
    </View>
  )
}

/**
 * The column brings its own margin and padding. Together with the inset that Credits gives its
 * other pages, the texts would be indented twice.
 */
const useStyles = makeStyles((theme) => ({
  column: { flex: 1, alignItems: 'flex-start', marginTop: theme.Spacing56, padding: theme.Spacing16 },
  title: { marginBottom: theme.Spacing8 },
}))
