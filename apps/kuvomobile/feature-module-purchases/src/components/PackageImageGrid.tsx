import { Image, Avatar as LegacyAvatar, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Icon } from '@kuvo/ui-kit'
import type { ComponentProps } from 'react'
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native'

const WHOLE = 48
const CELL = 22
const GAP = 4

type ListProps = Omit<Partial<FlatListProps<string>>, 'data'>

interface PackageImageGridProps extends ComponentProps<typeof View> {
  images?: string[] | null
  maxImages?: number
  flatListProps?: ListProps
}

/** What lies in a parcel, as small as one picture: a few of them, and how many more there are. */
export function PackageImageGrid({ images, maxImages = 4, flatListProps, ...rest }: PackageImageGridProps) {
  return <View {...rest}>{contentOf(images, maxImages, flatListProps)}</View>
}

function contentOf(images: string[] | null | undefined, maxImages: number, flatListProps?: ListProps) {
  if (!images) return <LegacyAvatar colorScheme="neutral" icon="image" size="md" />
  const [only] = images
  if (images.length === 1) {
    return (
      <View style={[styles.box, { width: WHOLE, height: WHOLE }]}>
        <ImageGridItem source={{ uri: only }} imgSize={WHOLE} />
      </View>
    )
  }
  const sizes = { imageSizeMultiItem: CELL, imageSizeSingleItem: WHOLE }
  if (images.length <= maxImages) return <ImageGridList data={images} {...sizes} {...flatListProps} />
  const more = Math.min(images.length - maxImages + 1, 9)
  return (
    <ImageGridList
      data={images.slice(0, maxImages)}
      {...sizes}
      renderItem={({ item, index }) => (
        <View style={[styles.box, { width: CELL, height: CELL }]}>
          {index === maxImages - 1 ? (
            <Typography variant="CaptionXsStrong">{`+${more}`}</Typography>
          ) : (
            <ImageGridItem source={{ uri: item }} imgSize={CELL} iconProps={{ size: 'xs' }} />
          )}
        </View>
      )}
      {...flatListProps}
    />
  )
}

interface ImageGridListProps extends ListProps {
  data: string[]
  /** Of each picture. */
  imageSizeSingleItem: number
  /** Of what is seen of it. */
  imageSizeMultiItem: number
}

export function ImageGridList({ data, imageSizeSingleItem, imageSizeMultiItem: side, ...rest }: ImageGridListProps) {
  return (
    <FlatList
      data={data}
      numColumns={2}
      scrollEnabled={false}
      keyExtractor={(_, index) => String(index)}
      columnWrapperStyle={{ gap: GAP }}
      contentContainerStyle={{ gap: GAP }}
      renderItem={({ item }) => (
        <View style={[styles.box, { width: side, height: side }]}>
          <ImageGridItem source={{ uri: item }} imgSize={imageSizeSingleItem} iconProps={{ size: 'xs' }} />
        </View>
      )}
      {...rest}
    />
  )
}

interface ImageGridItemProps extends Omit<ComponentProps<typeof Image>, 'source'> {
  source?: { uri?: string | null }
  imgSize?: number
  /** Of what stands there without a picture. */
  iconProps?: Partial<ComponentProps<typeof Avatar.Icon>>
}

export function ImageGridItem({ source, imgSize = 0, iconProps, ...rest }: ImageGridItemProps) {
  return source?.uri ? (
    <Image source={source} height={imgSize} width={imgSize} {...rest} />
  ) : (
    <Avatar.Icon
      color="neutral"
      size="md"
      icon={<Icon name="image" size={iconProps?.size === 'xs' ? 16 : 24} />}
      {...iconProps}
    />
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 6 },
})
