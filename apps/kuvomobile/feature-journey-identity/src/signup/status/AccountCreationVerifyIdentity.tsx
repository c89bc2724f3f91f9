/*
 * Shows the entered details for a last check before the account is asked for. They are read from
 * the shared context and formatted for display only; nothing is changed or sent here. From here
 * the person goes on to the password or straight to the loader, returns to the national ID to
 * correct something, or closes the sign-up.
 */
import { Layout } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { AccountCreationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { nationalIdFormatter } from '@kuvo/util-text-format'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { readablePhone } from '../../fields/readablePhone'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useAccountCreation } from '../journey/useAccountCreation'

/** The last look at what can't be changed later. */
export function AccountCreationVerifyIdentity() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'account-creation-verify-identity' })
  const navigation = useKuvoNavigation()
  const { userInfo, nationalIdInfo, phoneNumber, email, withPasswordStep } = useAccountCreationContext()
  const { redirectToAccountCreationScreen, handleOnClose } = useAccountCreation()
  const styles = useStyles()

  // Optional names may be missing: 'María' and undefined become 'María', without a trailing space.
  // With no user info at all the line stays empty.
  const names = [userInfo?.firstName, userInfo?.middleNames]
  const lastNames = [userInfo?.firstLastName, userInfo?.secondLastName]
  // Pairs of label and value, in the order shown. The label is also the React key below, so no two
  // translations may be the same. The e-mail gets an invisible zero-width space, which must not
  // find its way back into the context.
  const lines = [
    [t('names'), names.filter(Boolean).join(' ')],
    [t('last-names'), lastNames.filter(Boolean).join(' ')],
    [t('national-id'), nationalIdFormatter(nationalIdInfo?.nationalIdNumber ?? '')],
    [t('cellphone'), readablePhone(phoneNumber)],
    // A long one breaks after the “@”.
    [t('email'), email.replace('@', '@\u200B')],
  ]

  // The loader sends the request as soon as it opens, so without a password step the main button
  // here is the final yes. Its text changes with its target.
  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleGoBack={navigation.goBack}
      handleOnClose={handleOnClose}
      footer={
        <>
          <Button.Primary
            isFullWidth
            onPress={() =>
              redirectToAccountCreationScreen(
                withPasswordStep
                  ? AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATE_PASSWORD
                  : AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_LOADER,
              )
            }
          >
            {t(withPasswordStep ? 'actions.continue' : 'actions.create-account')}
          </Button.Primary>
          <Button.Ghost
            isFullWidth
            onPress={() =>
              redirectToAccountCreationScreen(
                AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_IDENTIFICATION_INPUT,
              )
            }
          >
            {t('actions.correct')}
          </Button.Ghost>
        </>
      }
    >
      <View style={styles.card}>
        {lines.map(([label, value]) => (
          <View key={label} style={styles.line}>
            <Text.Body variant="large" intensity="weak">
              {label}
            </Text.Body>
            <Text.Title align="right" style={styles.value}>
              {value}
            </Text.Title>
          </View>
        ))}
      </View>
    </Layout>
  )
}

/**
 * The value takes the width that the label leaves and may shrink, so that a long one wraps inside
 * the card.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  value: { flex: 1, minWidth: 0 },
}))
