import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { MerchantLogo } from '../../components/MerchantLogo'
import { useScreenContext } from '../ScreenContext'
import { MerchantProfileQuickActionsFragment } from './MerchantProfileQuickActionsFragment'

/** Who sells here. */
export function MerchantProfileHeroFragment() {
  const styles = useStyles()
  const { merchant, merchantData } = useScreenContext()
  const categories = merchantData?.categories?.map(({ name }) => name) ?? []
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <MerchantLogo
          logoImage={merchant.logoUrl}
          storeName={merchant.name}
          allySlug={merchant.slug}
          style={styles.logo}
        />
        <MerchantProfileQuickActionsFragment />
      </View>
      <View style={styles.name}>
        {merchant.name ? (
          <Text.Title variant="screen" style={styles.title}>
            {merchant.name}
          </Text.Title>
        ) : (
          <Skeleton colorScheme="neutral_strong" style={styles.unknown} />
        )}
        {merchantData?.allyBenefits?.verificationStatus?.isVerified && (
          <Icon name={IconName.SealCheckFilled} size={24} color="interactive" />
        )}
      </View>
      {categories.length > 0 && (
        <Text.Body intensity="weak" numberOfLines={2}>
          {categories.join('  •  ')}
        </Text.Body>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  block: { gap: theme.Spacing4, paddingHorizontal: theme.Spacing16 },
  top: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: -36 },
  logo: { borderWidth: 3, borderColor: theme.ColorBackgroundBaseDefault, borderRadius: theme.BorderRadiusRound16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8, marginTop: theme.Spacing12 },
  title: { flexShrink: 1 },
  unknown: { width: '60%', height: 38 },
}))
