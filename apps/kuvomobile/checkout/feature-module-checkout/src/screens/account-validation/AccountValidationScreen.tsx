import { MessageScreen } from '@kuvo/ui-components'
import { Logo } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAccountValidation } from './useAccountValidation'

/** Between a guest's login and their cart. */
export function AccountValidationScreen() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.account-validation' })
  const styles = useStyles()
  const { hasFailed, isLate, tryAgain, goOn } = useAccountValidation()
  if (hasFailed || isLate) {
    return (
      <MessageScreen
        title={t('failed.title')}
        description={t('failed.description')}
        actions={
          <>
            <Button.Primary isFullWidth onPress={tryAgain}>
              {t('failed.again')}
            </Button.Primary>
            <Button.Ghost isFullWidth onPress={goOn}>
              {t('failed.cart')}
            </Button.Ghost>
          </>
        }
      />
    )
  }
  return (
    <View role="status" aria-busy style={styles.page}>
      <Logo.Gif size="lg" />
      <Text.Display intensity="strong" align="center">
        {t('title')}
      </Text.Display>
      <Text.Body variant="large" align="center">
        {t('description')}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing24,
    padding: theme.Spacing24,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
}))
