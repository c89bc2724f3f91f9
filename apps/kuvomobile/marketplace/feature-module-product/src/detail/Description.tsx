import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'
import { SIZE_GUIDE } from '../choices/sizeGuideOf'
import { SellersHtml } from '../html/SellersHtml'

/** About five lines, with the link over the last one. */
const MAX_COLLAPSED_HEIGHT = 132
/** A line more isn't worth a press. */
const TOLERANCE = 24

interface DescriptionProps {
  /** Both in HTML. */
  description?: string | null
  properties?: readonly { name: string; value: string }[] | null
}

/** What the seller says of a product. A long text opens at a press. */
export function Description({ description, properties }: DescriptionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.description' })
  const styles = useStyles()
  const [isExpanded, setExpanded] = useState(false)
  const [height, setHeight] = useState(0)
  const isDescriptionExpandable = height > MAX_COLLAPSED_HEIGHT + TOLERANCE
  if (!description && !properties?.length) return null
  return (
    <View style={styles.main}>
      {description ? (
        <View style={isExpanded && isDescriptionExpandable && styles.withLinkBelow}>
          <Text.Title variant="subsection" role="heading" style={styles.title}>
            {t('title')}
          </Text.Title>
          <ContentContainer
            isExpanded={isExpanded}
            isDescriptionExpandable={isDescriptionExpandable}
            maxCollapsedHeight={MAX_COLLAPSED_HEIGHT}
          >
            <View
              testID="description"
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              // A keyboard reaches its links, also those that are folded away.
              onFocus={() => setExpanded(true)}
            >
              <SellersHtml html={description} />
            </View>
            {isDescriptionExpandable && !isExpanded && <Gradient />}
          </ContentContainer>
          {isDescriptionExpandable && (
            <Touchable aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)} style={styles.link}>
              <Text.Title variant="group" color="interactive">
                {t(isExpanded ? 'less' : 'more')}
              </Text.Title>
              <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={16} color="interactive" />
            </Touchable>
          )}
        </View>
      ) : null}
      <View>
        {properties?.map(({ name, value }, index) => (
          <PropertyItem key={`${name} ${index}`} name={name} value={value} />
        ))}
      </View>
    </View>
  )
}

interface ContentContainerProps {
  isExpanded: boolean
  isDescriptionExpandable: boolean
  maxCollapsedHeight: number
  children: ReactNode
}

export function ContentContainer({ children, ...state }: ContentContainerProps) {
  const isCut = state.isDescriptionExpandable && !state.isExpanded
  return (
    <View
      testID="description-content"
      style={{ overflow: 'hidden', height: isCut ? state.maxCollapsedHeight : undefined }}
    >
      {children}
    </View>
  )
}

/** The last lines fade into the white behind them. */
function Gradient() {
  const styles = useStyles()
  return (
    <View pointerEvents="none" style={styles.gradient}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id="grad" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0.01" stopColor="white" stopOpacity="0" />
            <Stop offset="0.85" stopColor="white" stopOpacity="1" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#grad)" />
      </Svg>
    </View>
  )
}

export function PropertyItem({ name, value }: { name: string; value: string }) {
  const styles = useStyles()
  // Its picture opens beside the sizes.
  if (name === SIZE_GUIDE) return null
  return (
    <View style={styles.property}>
      <Text.Legal>{name}</Text.Legal>
      <SellersHtml html={value} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  main: { width: '100%', gap: theme.Spacing24, overflow: 'hidden' },
  title: { marginBottom: theme.Spacing12 },
  gradient: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 90 },
  withLinkBelow: { paddingBottom: theme.Spacing32 },
  link: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing8,
  },
  property: {
    width: '100%',
    gap: theme.Spacing4,
    paddingVertical: theme.Spacing12,
    borderBottomWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
  },
}))
