import { useVisitShop } from '@kuvo/shared-hooks'
import { Touchable } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import type { Ally } from '../types'
import { PurchaseCard } from './PurchaseCard'

interface PackageSellerCardProps extends ComponentProps<typeof PurchaseCard> {
  ally?: Ally | null
}

/** Who sends the parcel; a press opens their page. */
export function PackageSellerCard({ ally, ...rest }: PackageSellerCardProps) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'package-detail.optimal.seller-info' })
  const styles = useStyles()
  const visitShop = useVisitShop()
  const open = () =>
    visitShop(FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE, {
      merchantSlug: ally?.slug,
      storeName: ally?.name,
      ampliParams: { shouldNotFireEvent: true },
    })
  return (
    <PurchaseCard {...rest}>
      <Touchable onPress={open} style={styles.row}>
        {ally?.logo ? (
          <Avatar.Image size="sm" source={{ uri: ally.logo }} />
        ) : (
          <Avatar.Initials size="sm" name={ally?.name ?? ''} />
        )}
        {ally?.name ? (
          <Typography variant="TitleSmDefault" style={styles.words}>
            {`${t('label')} `}
            <Typography variant="ActionSmUnderlined" color="ColorTextBaseStrong" numberOfLines={2}>
              {ally.name}
            </Typography>
          </Typography>
        ) : null}
      </Touchable>
    </PurchaseCard>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  words: { flex: 1 },
}))
