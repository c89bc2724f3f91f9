import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Components } from '../layout/Components'
import { StepScreen } from '../layout/StepScreen'
import { useStepForm } from '../layout/useStepForm'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { ForeignTaxPayerList } from './ForeignTaxPayerList'
import { getDefaultValues, schema } from './foreignTaxPayer'

/** Whether somebody pays taxes in other countries too. */
export function ForeignAccount() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.foreign-account' })
  const { goToNextAction } = useDepositsAccountNavigationContext()
  const { control, handleSubmit, setValue } = useStepForm(
    schema((fault) => t(`faults.${fault}`)),
    getDefaultValues,
  )
  const isForeignTaxPayer = useWatch({ control, name: 'isForeignTaxPayer' })
  const submit = handleSubmit((answers) => goToNextAction({ foreignAccountDeclaration: { countries: [], ...answers } }))
  return (
    <StepScreen
      title={t('title')}
      description={t('description')}
      submitLabel={t('actions.submit-button')}
      onSubmit={() => submit()}
    >
      <Components.RadioGroup
        control={control}
        name="isForeignTaxPayer"
        label={t('question')}
        options={[
          { label: t('yes'), value: true },
          { label: t('no'), value: false },
        ]}
      />
      {isForeignTaxPayer && <ForeignTaxPayerList control={control} setValue={setValue} />}
    </StepScreen>
  )
}
