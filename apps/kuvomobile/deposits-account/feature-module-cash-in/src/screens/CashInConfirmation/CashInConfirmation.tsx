import { getDetailedCurrency } from '@kuvo/currency-util-format'
import { ConfirmationList, CurrencyV2 } from '@kuvo/deposits-ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { fontSize, textStyleOf } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { Layout } from '../../layout/Layout'
import { SameDepositSheet } from './SameDepositSheet'
import { useCashInConfirmation } from './useCashInConfirmation'

/** The last look before the bank. */
export function CashInConfirmation() {
  const { values, text, summaryListItems, isPending, failure, same, handleConfirm, handleCancel } =
    useCashInConfirmation()
  return (
    <Layout.Wrapper>
      <Layout.StepHeader />
      <Layout.Body>
        <View style={styles.head}>
          <View>
            <Text.Title variant="screen" intensity="weak">
              {text.title}
            </Text.Title>
            <Text.Title variant="screen">{text.subtitle}</Text.Title>
          </View>
          <CurrencyV2.Display
            variant="large"
            intensity="stronger"
            formatted={getDetailedCurrency(values.amount).formatted}
            style={textStyleOf(fontSize.moneyHero)}
          />
        </View>
        <ConfirmationList
          scrollEnabled={false}
          summaryListItems={summaryListItems}
          translationConfig={{
            namespace: 'feature-module-cash-in',
            keyPrefix: 'cash-in.components.confirmation-list',
          }}
        />
      </Layout.Body>
      <Layout.Footer>
        <Form.FormMessage>{failure}</Form.FormMessage>
        <Button.Secondary isFullWidth onPress={handleCancel}>
          {text.actions.cancel}
        </Button.Secondary>
        <Button.Primary isFullWidth isLoading={isPending} onPress={() => handleConfirm()}>
          {text.actions.confirm}
        </Button.Primary>
      </Layout.Footer>
      <SameDepositSheet {...same} onChoose={handleConfirm} />
    </Layout.Wrapper>
  )
}

const styles = StyleSheet.create({ head: { gap: 12 } })
