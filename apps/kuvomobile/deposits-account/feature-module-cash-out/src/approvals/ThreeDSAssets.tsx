import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const useTexts = () => useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.components.secure-purchase' })

/** Icon and words stand for the card network's own marks until their artwork is here. */
export const ThreeDSAssets = {
  SecuredTag() {
    const { t } = useTexts()
    return (
      <View style={useStyles().mark}>
        <Icon name="lock" size={16} color="success" />
        <Text.Legal intensity="strong">{t('secured')}</Text.Legal>
      </View>
    )
  },
  IdCheckLogo() {
    const { t } = useTexts()
    return <Text.Legal intensity="weak">{t('identity')}</Text.Legal>
  },
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  mark: { flexDirection: 'row', alignItems: 'center', gap: spacing[1] },
}))
