/*
 * Shows the password step of the welcome in the standard layout, with the other ways in as its
 * footer. The user's name comes from the shared context, which has to be there before this
 * renders. The field gets no props and finds what it needs by itself.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FormHeading } from '../../layout/FormHeading'
import { Layout } from '../../layout/Layout'
import { WaysIn } from './WaysIn'
import { WelcomePasswordField } from './WelcomePasswordField'
import { useWelcomePasswordInputContext } from './WelcomePasswordInputContext'

export function WelcomePasswordInputDefault() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'welcome-password-input' })
  const { goBack } = useKuvoNavigation()
  const { userName } = useWelcomePasswordInputContext()
  return (
    <Layout handleGoBack={goBack} footer={<WaysIn />}>
      <FormHeading title={t('title', { userName })} description={t('description')} />
      <View style={useStyles().form}>
        <WelcomePasswordField />
      </View>
    </Layout>
  )
}

/**
 * A hook that reads the theme, so it may only be called while rendering.
 */
const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ form: { marginTop: spacing[8] } }))
