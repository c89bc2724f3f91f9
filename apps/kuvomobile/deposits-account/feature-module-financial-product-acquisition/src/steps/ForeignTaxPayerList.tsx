import { FeatureLocationsComponents } from '@kuvo/shared-feature-location'
import { BaseCard, FormField } from '@kuvo/ui-components'
import { Button, Select, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent } from 'react'
import { type UseFormReturn, useFieldArray, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCountries } from '../hooks/queries'
import { type ForeignAnswers, noCountry } from './foreignTaxPayer'

type ForeignForm = Pick<UseFormReturn<ForeignAnswers>, 'control' | 'setValue'>

/** The countries in which somebody pays taxes, each with their number there. */
export function ForeignTaxPayerList({ control, setValue }: ForeignForm) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', {
    keyPrefix: 'steps.foreign-account.countries',
  })
  const list = useFieldArray({ control, name: 'countries' })
  const chosen = useWatch({ control, name: 'countries' }) ?? []
  const countries = useCountries()
  const all = countries.data?.countries ?? []
  const styles = useStyles()
  const begin = useEffectEvent(() => {
    if (list.fields.length === 0) list.append(noCountry, { shouldFocus: false })
  })
  useEffect(() => begin(), [])
  return (
    <View style={styles.container}>
      <FeatureLocationsComponents.FailedLists lists={[countries]} />
      {list.fields.map(({ id }, index) => (
        <BaseCard key={id} style={styles.country}>
          <View style={styles.header}>
            <Text.Title variant="subsection" intensity="strong">
              {t('number', { number: index + 1 })}
            </Text.Title>
            {list.fields.length > 1 && (
              <Button.Secondary
                size="sm"
                aria-label={t('remove-label', { number: index + 1 })}
                onPress={() => list.remove(index)}
              >
                {t('remove')}
              </Button.Secondary>
            )}
          </View>
          <FormField control={control} name={`countries.${index}.code`} label={t('country')}>
            {(field) => (
              <Select
                {...field}
                searchable
                // Nobody pays twice to the same country.
                items={all.filter(({ value }) => value === field.value || !chosen.some(({ code }) => code === value))}
                placeholder={t('choose')}
                onValueChange={(code) => {
                  field.onValueChange(code)
                  setValue(`countries.${index}.name`, all.find(({ value }) => value === code)?.label ?? '')
                }}
              />
            )}
          </FormField>
          <FormField
            control={control}
            name={`countries.${index}.taxId`}
            label={t('tax-id')}
            autoCapitalize="characters"
          />
        </BaseCard>
      ))}
      <Button.Ghost size="sm" onPress={() => list.append(noCountry, { shouldFocus: false })}>
        {t('add')}
      </Button.Ghost>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: { width: '100%', gap: theme.Spacing16 },
  country: { gap: theme.Spacing16, padding: theme.Spacing20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
}))
