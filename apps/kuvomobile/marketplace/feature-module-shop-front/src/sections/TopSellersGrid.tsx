import { getStoreLogoUrl } from '@kuvo/shared-feature-product'
import { validateNonEmptyImageUrl } from '@kuvo/shared-hooks'
import { Touchable } from '@kuvo/ui-components'
import { Icon } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { actionOf } from './actionOf'
import { calculateResponsiveGridItemWidth } from './calculateResponsiveGridItemWidth'
import type { PartProps } from './PartProps'
import { RowHeader } from './Row'
import type { SectionItem } from './useSectionItems'

/** Stores two by two, each in front of what it sells. */
export function TopSellersGrid({ title, items, textColor, handleNavigationAction }: PartProps) {
  const styles = useStyles()
  return (
    <View>
      <RowHeader title={title} textColor={textColor} />
      <View style={styles.grid}>
        {items.map((item) => (
          <Tile key={item.id} item={item} onPress={() => handleNavigationAction(actionOf(item))} />
        ))}
      </View>
    </View>
  )
}

function Tile({ item: { name, store, mainImageUrl }, onPress }: { item: SectionItem; onPress: () => void }) {
  const styles = useStyles()
  const logo = getStoreLogoUrl(store?.logos).url
  const [hasFailed, reportFailure] = usePictureFailure(mainImageUrl)
  const [hasNoLogo, reportMissingLogo] = usePictureFailure(logo)
  const hasPicture = validateNonEmptyImageUrl(mainImageUrl) && !hasFailed
  return (
    <Touchable
      aria-label={store?.name ?? name ?? ''}
      onPress={onPress}
      style={[styles.tile, !hasPicture && styles.plain]}
    >
      {hasPicture && (
        <Image
          source={{ uri: mainImageUrl }}
          contentFit="cover"
          accessible={false}
          onError={reportFailure}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.logo}>
        {logo && !hasNoLogo ? (
          <Image
            source={{ uri: logo }}
            contentFit="cover"
            accessible={false}
            onError={reportMissingLogo}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Icon name="storefront" />
        )}
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, columnGap: 16, paddingHorizontal: theme.Spacing16 },
  tile: {
    width: calculateResponsiveGridItemWidth(),
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
  },
  plain: {
    borderWidth: 1,
    borderColor: theme.color.background.neutral.stronger,
    backgroundColor: theme.color.background.neutral.strong,
  },
  logo: {
    width: theme.Size56,
    height: theme.Size56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.color.background.neutral.stronger,
    backgroundColor: theme.color.background.neutral.weakest,
    overflow: 'hidden',
  },
}))
