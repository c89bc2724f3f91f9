/*
 * Covers its parent with a notice that names the domain the person is being taken to, with a logo
 * if there is one. It has no timer and no way to dismiss it, so the owner decides how long it
 * stays mounted.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** Says for a moment where the person is going. */
export function RedirectionMessage({ urlDomain, logoUrl }: { urlDomain: string; logoUrl?: string }) {
  const { t } = useTranslation('feature-module-in-app-browser', { keyPrefix: 'redirection-message' })
  const styles = useStyles()
  // An empty logoUrl counts as none, and the ternary keeps the empty string itself from becoming a
  // child of the View. The domain brings its own spaces, as in ' shop.example ', because JSX drops
  // the line breaks between it and the texts around it.
  return (
    <View role="status" style={styles.cover}>
      {logoUrl ? <Avatar.Image size="md" source={{ uri: logoUrl }} /> : null}
      <Typography variant="HeadlineSmDefault" color="ColorTextBaseDefault" role="heading">
        {t('title')}
      </Typography>
      <Typography variant="BodySmDefault" color="ColorTextBaseDefault" style={styles.text}>
        {t('body-1')}
        <Typography variant="BodySmStrong" color="ColorTextBaseDefault">{` ${urlDomain} `}</Typography>
        {t('body-2')}
      </Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing24,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
  text: { textAlign: 'center' },
}))
