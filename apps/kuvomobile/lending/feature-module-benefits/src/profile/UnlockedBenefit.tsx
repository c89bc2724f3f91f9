import { GradientBox, Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native'
import { CAROUSEL_CARD_HEIGHT, morning } from '../cards/frames'

interface SlotProps {
  children?: ReactNode
}

/** The pieces of a card for a benefit that one has. */
export const UnlockedBenefit = {
  Root: ({ children, style }: SlotProps & { style?: StyleProp<ViewStyle> }) => (
    <View style={[useStyles().card, style]}>{children}</View>
  ),
  IconContainer: ({ image }: { image: ImageSourcePropType }) => (
    <View style={useStyles().icon}>
      <Image source={image} style={useStyles().picture} />
    </View>
  ),
  /** In a carousel, as high as the cards beside it. */
  GradientCardWrapper: ({ children }: SlotProps) => (
    <GradientBox
      borderWidth={2}
      borderColors={morning.border}
      rounded={16}
      colorScheme="unstyled"
      style={useStyles().frame}
    >
      {children}
    </GradientBox>
  ),
  GrayCardWrapper: ({ children }: SlotProps) => <View style={[useStyles().card, useStyles().gray]}>{children}</View>,
  Content: ({ children }: SlotProps) => <View style={useStyles().content}>{children}</View>,
  Title: ({ children }: SlotProps) => <Text.Title variant="subsection">{children}</Text.Title>,
  ViewMoreAction: ({ text, onPress }: { text: string; onPress: () => void }) => (
    <Touchable onPress={() => onPress()} style={useStyles().more}>
      <Text.Interactive color="interactive" intensity="strong">
        {text}
      </Text.Interactive>
      <Icon name="chevron-right" size={16} color="interactive" />
    </Touchable>
  ),
}

const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  card: {
    marginHorizontal: theme.Spacing8,
    borderRadius: borderRadius.xl,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  gray: { backgroundColor: '#F1F4F8', boxShadow: 'none' },
  frame: { height: CAROUSEL_CARD_HEIGHT, marginHorizontal: theme.Spacing8 },
  icon: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  picture: { width: theme.Size24, height: theme.Size24 },
  content: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing4, padding: theme.Spacing16 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: theme.Size40,
    paddingHorizontal: theme.Spacing16,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBackgroundBaseStronger,
  },
}))
