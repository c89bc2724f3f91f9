/*
 * Shows the businesses that are paid repeatedly and lets the user ask for one to be removed. The
 * exported screen only sets up the provider; the parts below it read the query's state and the
 * list from that context and choose between skeleton, error and list. A tap on a row's cross opens
 * a modal through the context, and the removal itself happens there, not here.
 */
import { ScreenStatus } from '@kuvo/deposits-ui-components'
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Heading } from '../components/Heading'
import { PageSkeleton } from '../components/PageSkeleton'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { RecurrentBusinessesProvider, useRecurrentBusinessesContext } from './RecurrentBusinessesContext'

/** Whom the account pays again and again, and the way to end that. */
export const RecurrentBusinesses = () => (
  <RecurrentBusinessesProvider>
    <Content />
  </RecurrentBusinessesProvider>
)

/**
 * Kept apart from the exported screen because the context can only be read beneath its provider.
 */
function Content() {
  const { statuses } = useRecurrentBusinessesContext()
  // Loading is checked first, then failure. The error flag stands for a failed first load, so a
  // later refetch that fails leaves the list on screen.
  if (statuses.isLoading) return <PageSkeleton blocks={[40, 40, 40]} />
  return statuses.isError ? <Failed /> : <Optimal />
}

/**
 * The only action given here is going back; nothing on this screen loads the list again.
 */
function Failed() {
  const words = useWords('recurrent-businesses')['error-state']
  const navigation = useKuvoNavigation()
  return (
    <SettingsLayout>
      <ScreenStatus
        icon={IconName.Warning}
        title={words.title}
        subtitle={words.description}
        closeButtonLabel={words['close-button']}
        onClose={navigation.goBack}
      />
    </SettingsLayout>
  )
}

function Optimal() {
  const words = useWords('recurrent-businesses')
  const { data, showRemoveRecurrentBusinessModal } = useRecurrentBusinessesContext()
  // The context has already taken out businesses that are being removed: with three known and one
  // leaving, two rows appear. When the last one goes, the heading changes to the empty description
  // straight away.
  const businesses = data?.businesses ?? []
  return (
    <SettingsLayout>
      <Heading title={words.title}>{businesses.length > 0 ? words.description : words['empty-description']}</Heading>
      <View>
        {businesses.map((business) => (
          <BusinessOption
            key={business.code}
            title={business.name ?? ''}
            onPress={() => showRemoveRecurrentBusinessModal(business)}
          />
        ))}
      </View>
    </SettingsLayout>
  )
}

/**
 * The title is used twice, as visible text and within the button's label, since the cross alone
 * wouldn't tell a screen reader which business it removes.
 */
function BusinessOption({ title, onPress }: { title: string; onPress: () => void }) {
  const { t } = useTranslation('feature-module-settings', { keyPrefix: 'recurrent-businesses' })
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Text.Body variant="large" style={styles.name}>
        {title}
      </Text.Body>
      <Touchable aria-label={t('remove', { name: title })} onPress={onPress} style={styles.button}>
        <Icon name={IconName.Close} size={24} />
      </Touchable>
    </View>
  )
}

/**
 * The name takes up the free width, which keeps the crosses aligned at the end however long the
 * names are.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: spacing[16] },
  name: { flex: 1 },
  button: { width: 24, height: 24 },
}))
