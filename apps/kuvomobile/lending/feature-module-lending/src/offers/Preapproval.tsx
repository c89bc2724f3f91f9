import { useAppSelector } from '@kuvo/shared-feature-lending'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SectionTitle } from '../widgets/SectionTitle'
import { choosePreapproval } from './choosePreapproval'
import { OfferCard } from './OfferCard'
import { AvailablePreapproval } from './PreapprovalV2'
import { useApplyAgain } from './useApplyAgain'

function Expired() {
  const isCreditLine = useAppSelector(({ lending }) => lending.preapproval.isCreditLine)
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: isCreditLine ? 'preapproval.expired.credit-line' : 'preapproval.expired',
  })
  const applyAgain = useApplyAgain()
  return <OfferCard title={t('title')} description={t('description')} button={t('cta-button')} onPress={applyAgain} />
}

const UseCases = { Available: AvailablePreapproval, Expired }

export function usePreapprovalFactory() {
  const preapproval = useAppSelector(({ lending }) => lending.preapproval)
  return {
    build: () => {
      const choice = choosePreapproval(preapproval)
      return choice && UseCases[choice]
    },
  }
}

export function Preapproval({ hideTitle = false }: { hideTitle?: boolean }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'balance-screen' })
  const UseCase = usePreapprovalFactory().build()
  if (!UseCase) return null
  return (
    <View>
      {!hideTitle && <SectionTitle>{t('labels.credit', { context: 'offer' })}</SectionTitle>}
      <UseCase />
    </View>
  )
}
