import { getStoreLogoUrl } from '@kuvo/shared-feature-product'
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { TilePicture } from '../categories/TilePicture'
import { actionOf } from './actionOf'
import type { PartProps } from './PartProps'
import { TitledRow } from './Row'

export const BrandsCarousel = ({ handleNavigationAction, ...part }: PartProps) => (
  <TitledRow
    {...part}
    renderItem={(item) => (
      <BrandItem
        logoUrl={getStoreLogoUrl(item.store?.logos, { fallbackIconUrl: item.mainImageUrl ?? undefined }).url}
        brandName={item.name ?? item.store?.name ?? ''}
        textColor={part.textColor}
        onPress={() => handleNavigationAction(actionOf(item))}
      />
    )}
  />
)

interface BrandItemProps extends Omit<TouchableProps, 'children' | 'style' | 'activeOpacity'> {
  logoUrl?: string
  brandName: string
  textColor?: string
}

function BrandItem({ logoUrl, brandName, textColor, ...rest }: BrandItemProps) {
  const styles = useStyles()
  return (
    <Touchable {...rest} activeOpacity={0.7} style={styles.tile}>
      <View style={styles.disc}>
        <TilePicture address={logoUrl} />
      </View>
      <Text.Interactive
        align="center"
        numberOfLines={2}
        style={[styles.name, textColor ? { color: textColor } : undefined]}
      >
        {brandName}
      </Text.Interactive>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  tile: { width: 60, alignItems: 'center', gap: theme.Spacing8 },
  disc: {
    width: theme.Size56,
    height: theme.Size56,
    borderWidth: 1,
    borderRadius: theme.Size56,
    borderColor: theme.uiKit.colors.neutral[200],
    backgroundColor: theme.color.background.neutral.strong,
    overflow: 'hidden',
  },
  name: { width: '100%' },
}))
