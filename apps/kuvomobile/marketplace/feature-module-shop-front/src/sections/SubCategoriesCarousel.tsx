import { validateNonEmptyImageUrl } from '@kuvo/shared-hooks'
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { actionOf } from './actionOf'
import { extractCategoryName } from './extractCategoryName'
import type { PartProps } from './PartProps'
import { TitledRow } from './Row'

export const SubCategoriesCarousel = ({ handleNavigationAction, ...part }: PartProps) => (
  <TitledRow
    {...part}
    renderItem={(item) => (
      <SubCategoryCard
        imageUrl={item.mainImageUrl}
        name={extractCategoryName(item.name)}
        onPress={() => handleNavigationAction(actionOf(item))}
      />
    )}
  />
)

interface SubCategoryCardProps extends Omit<TouchableProps, 'children' | 'style'> {
  imageUrl?: string | null
  name: string
}

function SubCategoryCard({ imageUrl, name, ...rest }: SubCategoryCardProps) {
  const styles = useStyles()
  const [hasFailed, reportFailure] = usePictureFailure(imageUrl)
  const hasPicture = validateNonEmptyImageUrl(imageUrl) && !hasFailed
  return (
    <Touchable testID="sub-category-card" {...rest} style={[styles.card, !hasPicture && styles.fallback]}>
      {hasPicture ? (
        <Image
          source={{ uri: imageUrl }}
          recyclingKey={imageUrl}
          contentFit="cover"
          accessible={false}
          onError={reportFailure}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <View testID="sub-category-card-fallback" />
      )}
      <View testID="sub-category-card-name-container" style={styles.pill}>
        <Text.Title
          testID="sub-category-card-name"
          variant="group"
          align="center"
          numberOfLines={2}
          textBreakStrategy="simple"
        >
          {name}
        </Text.Title>
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    width: 156,
    height: 156,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: theme.Spacing16,
    borderRadius: 12,
    overflow: 'hidden',
  },
  fallback: {
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.color.background.neutral.stronger,
    backgroundColor: theme.color.background.neutral.strong,
  },
  pill: {
    maxWidth: '100%',
    padding: theme.Spacing8,
    borderRadius: 12,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
}))
