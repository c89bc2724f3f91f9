import { type Fact, Facts, useAppSelector } from '@kuvo/shared-feature-lending'
import { CustomZuveriTreatment } from '@kuvo/shared-state'
import { IconName, Text } from '@kuvo/ui-kit'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { EducationalBannerContent, EducationalBannerFooter, EducationalBannerHeader } from './blocks'
import { InterestFree } from './InterestFree'
import { GuaranteeInfoHandler } from './information/GuaranteeInfo'
import { OfferedAmount } from './OfferedAmount'
import { StatesScreens } from './StatesScreens'
import { useGoShopping } from './useGoShopping'

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'zuveri.educational' })

const useFact = () => {
  const { t } = useTexts()
  return (name: string, icon: IconName, values = {}): Fact => ({
    icon,
    title: t(`${name}.title`, values),
    text: t(`${name}.text`),
  })
}

interface LargerCreditProps {
  title: string
  facts: Fact[]
  screenName: StatesScreens
  children?: ReactNode
}

/** The offer of a credit beside the line, for something larger. */
function LargerCredit({ title, facts, screenName, children }: LargerCreditProps) {
  const { t } = useTexts()
  const { amount = 0, expirationDate } =
    useAppSelector(({ lending }) => lending.eligibilityConfig.zuveriPreapproval) ?? {}
  const date = getFormattedDate(expirationDate, DateFormats.LARGE_DATE_WITH_YEAR)
  return (
    <>
      <EducationalBannerHeader title={title} />
      <EducationalBannerContent>
        {amount > 0 ? (
          <OfferedAmount label={t('amount')} amount={amount} note={date && t('until', { date })} />
        ) : (
          <Text.Body variant="large">{t('none')}</Text.Body>
        )}
        <InterestFree kinds={['ZUVERI', 'ELEVATE_ZUVERI']} />
        <Facts facts={facts} />
        {children}
      </EducationalBannerContent>
      <EducationalBannerFooter textFooter={t('shop')} onPressAction={useGoShopping(screenName)} />
    </>
  )
}

export function ZuveriEducational() {
  const { t } = useTexts()
  const fact = useFact()
  const facts = [fact('apart', IconName.Wallet), fact('once', IconName.Bag), fact('cost', IconName.Receipt)]
  return <LargerCredit title={t('title')} facts={facts} screenName={StatesScreens.ZUVERI_DETAIL} />
}

/** For those with whom longer terms are tried out: what a long term means comes first. */
export function LongTenureZuveriEducational() {
  const { t } = useTexts()
  const fact = useFact()
  const tenure = useTenure()
  const facts = [fact('apart', IconName.Wallet), fact('cost', IconName.Receipt)]
  if (tenure) facts.unshift(fact('tenure', IconName.CalendarBlank, { count: tenure }))
  return <LargerCredit title={t('title-long-tenure')} facts={facts} screenName={StatesScreens.ZUVERI_DETAIL} />
}

/** In how many instalments it can be paid, where that is known. */
function useTenure() {
  const { customZuveriTreatment, eligibilityConfig } = useAppSelector(({ lending }) => lending)
  const installments = eligibilityConfig.zuveriPreapproval?.installments
  if (customZuveriTreatment) return customZuveriTreatment === CustomZuveriTreatment.TREATMENT_48 ? 48 : 24
  return typeof installments === 'number' ? installments : undefined
}

/** For whoever has a credit line already, and may have this one too. */
export function FlexEducational() {
  const { t } = useTexts()
  const fact = useFact()
  const facts = [fact('both', IconName.Wallet), fact('once', IconName.Bag), fact('cost', IconName.Receipt)]
  return (
    <LargerCredit title={t('title-flex')} facts={facts} screenName={StatesScreens.FLEX_DETAIL}>
      <GuaranteeInfoHandler>{t('guarantee')}</GuaranteeInfoHandler>
    </LargerCredit>
  )
}
