import { Touchable } from '@kuvo/ui-components'
import { Checkbox, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCashOutForm } from '../flow/CashOutProvider'

/** Lets this seller's next payments leave without asking. Nobody has ticked it but the person. */
export function RecurrentPaymentCheckbox({ onLearnMore }: { onLearnMore: () => void }) {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.pse-payment-confirmation.recurrent-payment',
  })
  const { control, setValue } = useCashOutForm()
  const isChecked = useWatch({ control, name: 'isRecurrentMerchant' })
  const styles = useStyles()
  return (
    <View style={styles.block}>
      <Text.Body variant="large" intensity="strong">
        {t('title')}
      </Text.Body>
      <Checkbox value={isChecked} onValueChange={(value) => setValue('isRecurrentMerchant', value)}>
        <Text.Body variant="large">{t('checkbox-label')}</Text.Body>
      </Checkbox>
      <Touchable onPress={() => onLearnMore()}>
        <Text.Body variant="large" color="interactive">
          {t('learn-more')}
        </Text.Body>
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ block: { gap: spacing[2] } }))
