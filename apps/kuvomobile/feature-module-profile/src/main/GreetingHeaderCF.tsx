/*
 * Stacks an avatar on a plate, the capitalized full name and the last login in a centred column.
 * It reads them from hooks, so the caller passes nothing.
 */
import { useGetLastLoginDate } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { Avatar, Text } from '@kuvo/ui-kit'
import { makeStyles, toNonBreakingSpaces } from '@kuvo/ui-theme'
import { capitalizeFullName } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Who a saver is here, and when they last came in. */
export function GreetingHeaderCF() {
  // The label comes from another feature's namespace, not from the profile's own as in
  // `GreetingHeader`.
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'last-login' })
  // The avatar uses the first name, or an empty string without one; the heading uses the full
  // name.
  const { fullName, firstName } = useAuth()
  // Without a value the column simply ends with the name.
  const { data: lastLogin } = useGetLastLoginDate()
  const styles = useStyles()
  return (
    <View style={styles.column}>
      <View style={styles.plate}>
        <Avatar.Initials name={firstName ?? ''} size="md" color="neutral" />
      </View>
      <Text.Title variant="subsection" intensity="strong" color="neutral" align="center" role="heading">
        {capitalizeFullName(fullName)}
      </Text.Title>
      {lastLogin ? (
        <Text.Body variant="large" color="neutral" align="center">
          {`${t('subtitle')}: ${toNonBreakingSpaces(lastLogin)}`}
        </Text.Body>
      ) : null}
    </View>
  )
}

/**
 * `alignItems` also keeps the plate as narrow as the avatar and its padding; otherwise it would
 * stretch across the column.
 */
const useStyles = makeStyles((theme) => ({
  column: { alignItems: 'center', gap: theme.Spacing8 },
  plate: {
    padding: theme.Spacing8,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.color.background.neutral.weakest,
  },
}))
