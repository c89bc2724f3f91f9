import { type CupoLine, chooseCupo, useAppSelector } from '@kuvo/shared-feature-lending'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SectionTitle } from '../widgets/SectionTitle'
import { type CupoAmounts, CupoCard, type CupoLook } from './CupoCard'
import { CelebrationBannerMode, CupoCelebrationBanner } from './CupoCelebrationBanner'
import { looks } from './looks'

const viewOf = (look: CupoLook) => (amounts: CupoAmounts) => <CupoCard look={look} {...amounts} />

const UseCases = {
  Available: (amounts: CupoAmounts) => (
    <CupoCard
      look={{ form: 'active', label: 'big-cupo.labels.available', hasInfo: true }}
      foot={<CupoCelebrationBanner mode={CelebrationBannerMode.ON_CUPO_COMPONENT} />}
      {...amounts}
    />
  ),
  LowAvailableCupo: viewOf(looks.LowAvailableCupo),
  FrozenByDelinquency: viewOf(looks.FrozenByDelinquency),
  FrozenByECM: viewOf(looks.FrozenByECM),
  FrozenByDruoProcessing: viewOf(looks.FrozenByDruoProcessing),
  NotAssigned: viewOf(looks.NotAssigned),
  CanceledPerUserRequest: viewOf(looks.CanceledPerUserRequest),
  CanceledByDelinquency: viewOf(looks.CanceledByDelinquency),
}

export const useBigCupoFactory = () => ({
  build: (line: CupoLine) => {
    const choice = chooseCupo(line)
    return choice ? UseCases[choice] : null
  },
})

/** The credit line's card, under its own title. */
export function BigCupo() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'balance-screen' })
  const { kuvoCupo, financialStatus } = useAppSelector(({ lending }) => lending)
  const UseCase = useBigCupoFactory().build({ ...kuvoCupo, automaticPayment: financialStatus.automaticPayment })
  if (!UseCase) return null
  return (
    <View>
      <SectionTitle>{t('labels.cupo')}</SectionTitle>
      <UseCase remainingBalance={kuvoCupo.remainingBalance} usedKuvoCupo={kuvoCupo.usedKuvoCupo} />
    </View>
  )
}
