import { useAppSelector } from '@kuvo/shared-feature-lending'
import { PremiumTag } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { AvailableAmount } from './AvailableAmount'
import { InfoIcon } from './InfoIcon'
import { getPremiumVariant, isPrimeIntroRollout } from './premium'

export function Available() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'big-cupo-v2.available' })
  const { treatment } = useAppSelector(({ lending }) => lending.premiumSegments)
  return (
    <AvailableAmount
      aside={
        <>
          <InfoIcon />
          {getPremiumVariant(treatment) && (
            <PremiumTag icon={IconName.CrownSimple} label={t(isPrimeIntroRollout(treatment) ? 'prime' : 'premium')} />
          )}
        </>
      }
    />
  )
}
