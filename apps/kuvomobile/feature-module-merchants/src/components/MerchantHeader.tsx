/*
 * Puts the logo beside the merchant's name and categories, with a seal after the name for a
 * verified merchant. The logo and the category list do their own work; this only passes the props
 * on and decides about the seal and the press.
 */
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { capitalizeName } from '@kuvo/util-text-format'
import { Pressable, View } from 'react-native'
import { type CategoryEntry, MerchantCategoryList } from './MerchantCategoryList'
import { MerchantLogo } from './MerchantLogo'

interface MerchantHeaderProps {
  logoImage?: string | null
  onPressLogo?: () => void
  categoryList?: CategoryEntry[]
  storeName: string
  allySlug?: string
  storeData?: { allyBenefits?: { verificationStatus?: { isVerified: boolean } | null } | null }
  enableMerchantVerified?: boolean
}

export function MerchantHeader({
  logoImage,
  onPressLogo,
  categoryList,
  storeName,
  allySlug,
  storeData,
  enableMerchantVerified = false,
}: MerchantHeaderProps) {
  const styles = useStyles()
  // Both the switch and the store data must agree. While the data is missing, or any level of it
  // is null, the chain gives undefined and no seal shows.
  const isVerified = enableMerchantVerified && storeData?.allyBenefits?.verificationStatus?.isVerified === true
  // Without a handler the logo can't be pressed. The name is capitalized only for the title; the
  // logo gets it as it came.
  return (
    <View style={styles.row}>
      <Pressable disabled={!onPressLogo} onPress={onPressLogo}>
        <MerchantLogo logoImage={logoImage} storeName={storeName} allySlug={allySlug} />
      </Pressable>
      <View style={styles.texts}>
        <View style={styles.name}>
          <Text.Title variant="screen" intensity="strong" style={styles.title}>
            {capitalizeName(storeName)}
          </Text.Title>
          {isVerified && <Icon name={IconName.SealCheckFilled} size={24} color="interactive" />}
        </View>
        <MerchantCategoryList allySlug={allySlug} categoryList={categoryList} />
      </View>
    </View>
  )
}

/**
 * `flexShrink` lets a long name wrap, so that it doesn't push the seal out of the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  texts: { flex: 1, gap: theme.Spacing4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  title: { flexShrink: 1 },
}))
