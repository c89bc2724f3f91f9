import { useZuveriPreapproval } from '@kuvo/shared-feature-lending'
import { SceneHouse } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useEducationalNavigation } from '../credit-line/educational'
import { SectionTitle } from '../widgets/SectionTitle'
import { OfferCard } from './OfferCard'
import { useEligibilityCopies } from './useEligibilityCopies'

export function ZuveriPreapproval({ hideTitle = false }: { hideTitle?: boolean }) {
  const { t } = useTranslation('feature-module-lending')
  const { formattedAmount, formattedExpirationDate } = useEligibilityCopies()
  const { goToLongTenureZuveriEducational } = useEducationalNavigation()
  return (
    <View>
      {!hideTitle && <SectionTitle>{t('balance-screen.labels.credit')}</SectionTitle>}
      <OfferCard
        Scene={SceneHouse}
        title={t('eligibility.title')}
        description={t('eligibility.until', { date: formattedExpirationDate })}
        figures={[{ label: t('eligibility.amount'), value: formattedAmount }]}
        button={t('eligibility.cta-button')}
        onPress={goToLongTenureZuveriEducational}
      />
    </View>
  )
}

export function Eligibility({ hideTitle }: { hideTitle?: boolean }) {
  return useZuveriPreapproval().zuveriPreapproval.zuveri ? <ZuveriPreapproval hideTitle={hideTitle} /> : null
}
