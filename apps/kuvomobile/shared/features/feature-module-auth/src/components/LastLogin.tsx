import { useGetLastLoginDate } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { capitalizeFullName } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** The person's name and when they last logged in. */
export function LastLogin() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'last-login' })
  const { fullName } = useAuth()
  const { data: date } = useGetLastLoginDate()
  const styles = useStyles()

  return (
    <View style={styles.container}>
      <Text.Title intensity="strong" color="contrast" style={styles.name}>
        {capitalizeFullName(fullName)}
      </Text.Title>
      <Text.Body variant="large" color="contrast">{`${t('subtitle')}: ${date || t('no-date')}`}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: { flex: 1, padding: theme.Spacing12, justifyContent: 'space-between' },
  name: { flex: 1, alignItems: 'flex-start' },
}))
