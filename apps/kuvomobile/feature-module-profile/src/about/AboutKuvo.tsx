/*
 * Shows the logo, a description, the legal details and a list of links that open outside the app.
 * The details and the addresses come from CONFIG_LEGALS, the other texts from the translations.
 * The `links` table drives the list, so a new link needs an entry there and a translation under
 * the same name.
 */
import { ItemList, Page } from '@kuvo/ui-components'
import { LogoKuvo } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { CONFIG_LEGALS } from '@kuvo/util-contact-channels'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'

/**
 * The web address is kept without a scheme, so it is added here for opening, while the row shows
 * the bare form. `as const` keeps the names literal, which the typed translation keys rely on.
 */
const links = [
  ['web', `https://${CONFIG_LEGALS.web}`],
  ['instagram', CONFIG_LEGALS.instagram],
  ['facebook', CONFIG_LEGALS.facebook],
  ['linkedin', CONFIG_LEGALS.linkedin],
] as const

/** Who the company is, by law and elsewhere. */
export function AboutKuvo() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'about' })
  const styles = useStyles()
  return (
    <Page title={t('title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <LogoKuvo width={102} />
        <Text.Body variant="large">{t('description')}</Text.Body>
        <View style={styles.company}>
          <Text.Title>{CONFIG_LEGALS.legal_name}</Text.Title>
          <Text.Body>{CONFIG_LEGALS.nit}</Text.Body>
          <Text.Body>{CONFIG_LEGALS.kuvo_address}</Text.Body>
        </View>
        <ItemList
          items={links.map(([name, address]) => ({
            title: t(name),
            description: name === 'web' ? CONFIG_LEGALS.web : undefined,
            // `void` drops the result, so nothing on this page waits for the link to open.
            onPress: () => void openURLExternally(address),
          }))}
        />
      </ScrollView>
    </Page>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingBottom: 38 },
  company: { gap: theme.Spacing4 },
}))
