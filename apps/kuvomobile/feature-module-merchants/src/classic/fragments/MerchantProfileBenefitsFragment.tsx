import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useScreenContext } from '../ScreenContext'

export function MerchantProfileBenefitsFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.benefits-fragment' })
  const styles = useStyles()
  const { storeData, discount, handleGetTextFreeShipping } = useScreenContext()
  const hasFreeShipping = Boolean(storeData?.allyBenefits?.freeShipping)
  // Nobody is promised a discount of nothing.
  if (!hasFreeShipping && discount === 0) return null
  return (
    <View testID="merchant-profile-benefits-fragment" style={styles.block}>
      {hasFreeShipping && (
        <Benefit
          testID="merchant-profile-first-benefit"
          title={t('free-shipping')}
          text={handleGetTextFreeShipping()}
        />
      )}
      {discount > 0 && (
        <Benefit
          testID="merchant-profile-second-benefit"
          title={t('discount', { discount })}
          text={t('discount-description')}
        />
      )}
    </View>
  )
}

function Benefit({ testID, title, text }: { testID: string; title: string; text: string }) {
  const styles = useStyles()
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.niche}>
        <Icon name={IconName.Truck} size={20} color="green" intensity="700" />
      </View>
      <View style={styles.texts}>
        <Text.Title testID={`${testID}-text-info`} variant="group">
          {title}
        </Text.Title>
        <Text.Body testID={`${testID}-text-description`}>{text}</Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  block: { gap: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  niche: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: colors.green[100],
  },
  texts: { flex: 1 },
}))
