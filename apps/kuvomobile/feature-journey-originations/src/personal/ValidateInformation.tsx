/*
 * Shows the stored gender and birth date for confirmation, and sends them when confirmed. Both
 * come from the origination context; if either is absent, the form that asks for them takes the
 * place of the review. Correcting leads to the personal information route rather than editing
 * here.
 */
import { OriginationContext } from '@kuvo/feature-module-originations'
import { getFormattedDate } from '@kuvo/util-dates'
import { OriginationsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { FormStage } from '../layout/FormStage'
import { type DateValue, toIsoDate } from './dates'
import { PersonalInformationStage } from './PersonalInformationStage'
import { type PersonalInformation, usePersonalInformation } from './usePersonalStages'
import { ValidationCard } from './ValidationCard'

/** What they have written is read once more before anybody decides on it: a wrong birth date costs the credit. */
export function ValidateInformation() {
  const { userInfo } = use(OriginationContext)
  // The cast checks nothing at run time, so the test below decides; a missing userInfo becomes an
  // empty object and ends up there as well.
  const { gender, birthDate } = (userInfo ?? {}) as Partial<PersonalInformation>
  // Whoever has come back later has nothing here to read.
  if (!gender || !birthDate) return <PersonalInformationStage isAgain />
  return <Review gender={gender} birthDate={birthDate} />
}

function Review(information: PersonalInformation) {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'validate-information' })
  const navigation = useKuvoNavigation()
  const sending = usePersonalInformation()
  return (
    <FormStage
      title={t('title')}
      description={t('description')}
      sending={sending}
      turnedDown={t('turned-down')}
      submitLabel={t('confirm')}
      onSubmit={() => sending.mutate(information)}
    >
      <ValidationCard
        categories={[
          { title: t('gender.label'), value: t(information.gender === 'F' ? 'gender.female' : 'gender.male') },
          { title: t('birth-date'), value: readable(information.birthDate) },
        ]}
        action={{
          label: t('correct'),
          onPress: () => navigation.navigate(OriginationsRoutes.FEATURE_MODULE_ORIGINATIONS_PERSONAL_INFORMATION_CO),
        }}
      />
    </FormStage>
  )
}

/**
 * Noon at -05:00 is 17:00 UTC, so 1998-04-30 is the same day in both. A bare date would be read by
 * JavaScript as midnight UTC, which at -05:00 is still 29 April.
 */
const readable = (date: DateValue) => getFormattedDate(`${toIsoDate(date)}T12:00:00-05:00`, 'LARGE_DATE_WITH_YEAR')
