import { choosePreapproval, lastEvening } from '@kuvo/feature-module-lending'
import { Facts, useAppSelector } from '@kuvo/shared-feature-lending'
import { LoanProductV2, type Preapproval } from '@kuvo/shared-state'
import { IconName, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { EducationalBannerContent, EducationalBannerFooter, EducationalBannerHeader } from './blocks'
import { InterestFree } from './InterestFree'
import { OfferedAmount } from './OfferedAmount'
import { StatesScreens } from './StatesScreens'
import { useGoShopping } from './useGoShopping'

const caseWith = (name: string) =>
  function PreapprovalCase() {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: 'preapproval.educational' })
    const preapproval = useAppSelector(({ lending }) => lending.preapproval)
    const { amount = 0, expirationDate } = preapproval
    const isUsable = choosePreapproval(preapproval) === 'Available'
    const fact = (key: string, icon: IconName) => ({
      icon,
      title: t(`${name}.${key}.title`),
      text: t(`${name}.${key}.text`),
    })
    return (
      <>
        <EducationalBannerHeader title={t(isUsable ? `${name}.title` : 'title-over')} />
        <EducationalBannerContent>
          {isUsable ? (
            <OfferedAmount
              label={t('amount')}
              amount={amount}
              note={expirationDate && t('until', { date: lastEvening(expirationDate) })}
            />
          ) : (
            <Text.Body variant="large">{t('over')}</Text.Body>
          )}
          {isUsable && <InterestFree />}
          {isUsable && (
            <Facts
              facts={[fact('use', IconName.Bag), fact('cost', IconName.Receipt), fact('pay', IconName.CalendarBlank)]}
            />
          )}
        </EducationalBannerContent>
        <EducationalBannerFooter textFooter={t('shop')} onPressAction={useGoShopping(StatesScreens.CUPO_DETAIL)} />
      </>
    )
  }

const PreapprovalEducationalCases = {
  CreditLineCupo: caseWith('credit-line-cupo'),
  CreditLineIntro: caseWith('credit-line-intro'),
  Default: caseWith('default'),
}

function choosePreapprovalEducational({ isCreditLine, productV2 }: Preapproval) {
  if (!isCreditLine) return 'Default'
  return productV2 === LoanProductV2.CUPO ? 'CreditLineCupo' : 'CreditLineIntro'
}

export function PreapprovalEducational() {
  const Case =
    PreapprovalEducationalCases[choosePreapprovalEducational(useAppSelector(({ lending }) => lending.preapproval))]
  return <Case />
}
