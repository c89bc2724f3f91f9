import { useAppSelector } from '@kuvo/shared-feature-lending'
import { PRICING_SEGMENT } from '@kuvo/shared-state'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { AvailableAmount } from './AvailableAmount'
import { useEducationalNavigation } from './educational'
import { InfoIcon } from './InfoIcon'

/** For whoever may have several products: with the way to what tells them apart. */
export function AvailableV2() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'big-cupo-v2.available' })
  const pricingSegment = useAppSelector(({ lending }) => lending.pricingSegment)
  const { goToCupoEducational } = useEducationalNavigation()
  const styles = useStyles()
  return (
    <AvailableAmount aside={<InfoIcon />}>
      <Button.Secondary size="sm" onPress={goToCupoEducational} style={styles.how}>
        {t(pricingSegment === PRICING_SEGMENT.CUPO ? 'how-cupo' : 'how-intro')}
      </Button.Secondary>
    </AvailableAmount>
  )
}

const useStyles = makeStyles((theme) => ({ how: { alignSelf: 'flex-start', marginTop: theme.Spacing16 } }))
