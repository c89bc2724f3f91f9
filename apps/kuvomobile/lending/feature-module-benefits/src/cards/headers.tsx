import { Icon, Text } from '@kuvo/ui-kit'
import { gradients, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native'
import { isOver, phaseOf } from '../aggregation/phaseOf'
import { WheelPicture } from '../wheel/WheelPicture'
import { useCard, useIsTight } from './BenefitContext'
import { BENEFIT_CARD_GRADIENTS, ChallengeCard } from './frames'

interface SlotProps {
  children?: ReactNode
}

interface ColumnProps extends SlotProps {
  style?: StyleProp<ViewStyle>
}

interface PictureProps {
  source: ImageSourcePropType
  width?: number
  height?: number
  customSpacing?: number
}

function Row({ children }: SlotProps) {
  const styles = useStyles()
  return <View style={[styles.row, useIsTight() && styles.tight]}>{children}</View>
}

const TextColumn = ({ children, style }: ColumnProps) => <View style={[useStyles().column, style]}>{children}</View>

const Caption = ({ children }: SlotProps) => (
  <Text.Body intensity="weak" numberOfLines={1}>
    {children}
  </Text.Body>
)

const Title = ({ children, isMuted }: SlotProps & { isMuted?: boolean }) => (
  <Text.Title variant="subsection" intensity={isMuted ? '600' : undefined} numberOfLines={useIsTight() ? 2 : undefined}>
    {children}
  </Text.Title>
)

const Media = ({ source, width = 64, height = 64, customSpacing = 0 }: PictureProps) => (
  <View aria-hidden style={{ padding: customSpacing }}>
    <Image source={source} style={{ width, height }} resizeMode="contain" />
  </View>
)

/** Of a card whose benefit is still to be won. */
export const StandardHeader = {
  Root: ({ children }: SlotProps) => (
    <ChallengeCard.Title>
      <Row>{children}</Row>
    </ChallengeCard.Title>
  ),
  TextColumn,
  Caption,
  Title,
  Media,
  MediaCustom: Media,
  IconAvatar: ({ icon }: { icon: string }) => (
    <View style={useStyles().avatar}>
      <Icon name={icon} size={24} />
    </View>
  ),
}

/** Of a card whose benefit was won: it lies on the card's own light. */
export const GradientHeader = {
  Root: Row,
  TextColumnWithImage: TextColumn,
  TextColumn,
  Caption,
  Title,
  Media,
  Icon: ({ source }: PictureProps) => (
    <View style={useStyles().avatar}>
      <Image source={source} style={useStyles().icon} />
    </View>
  ),
  AvatarIconGradient: ({ icon }: { icon: string }) => (
    <LinearGradient {...gradients.sun} style={useStyles().avatar}>
      <Icon name={icon} size={24} intensity="strong" />
    </LinearGradient>
  ),
}

interface WordsProps {
  /** Where "caption" and "title" come from. */
  words: (key: string) => string
}

interface LockedTitleProps extends WordsProps {
  icon?: string
  /** Nobody can win it any more, or not now. */
  isMuted?: boolean
}

export const LockedTitle = ({ words, icon = 'lock', isMuted }: LockedTitleProps) => (
  <StandardHeader.Root>
    <StandardHeader.TextColumn>
      <StandardHeader.Caption>{words('caption')}</StandardHeader.Caption>
      <StandardHeader.Title isMuted={isMuted}>{words('title')}</StandardHeader.Title>
    </StandardHeader.TextColumn>
    <StandardHeader.IconAvatar icon={icon} />
  </StandardHeader.Root>
)

export const WonTitle = ({ words, icon = 'trophy' }: WordsProps & { icon?: string }) => (
  <GradientHeader.Root>
    <GradientHeader.TextColumn>
      <GradientHeader.Caption>{words('caption')}</GradientHeader.Caption>
      <GradientHeader.Title>{words('title')}</GradientHeader.Title>
    </GradientHeader.TextColumn>
    <GradientHeader.AvatarIconGradient icon={icon} />
  </GradientHeader.Root>
)

/** Of a prize that was used: the sun behind the icon has gone. */
export const UsedTitle = ({ words }: WordsProps) => (
  <GradientHeader.Root>
    <GradientHeader.TextColumn>
      <GradientHeader.Caption>{words('caption')}</GradientHeader.Caption>
      <GradientHeader.Title>{words('title')}</GradientHeader.Title>
    </GradientHeader.TextColumn>
    <Icon name="shooting-star" size={24} color="interactive" />
  </GradientHeader.Root>
)

export function StandardHeaderFragment() {
  const { translate, ...challenge } = useCard()
  const phase = phaseOf(challenge)
  const icon = { ended: 'event-upcoming', paused: 'pause' }[phase as string]
  return <LockedTitle words={translate} icon={icon} isMuted={isOver(phase)} />
}

export const GradientHeaderFragment = () => <WonTitle words={useCard().translate} />

/** The wheel looks out of the card's edge; the words keep clear of it. */
const WheelAtSide = ({ isFaded }: { isFaded?: boolean }) => (
  <View style={useStyles().wheel}>
    <WheelPicture size={132} isFaded={isFaded} />
  </View>
)

/** Names what a wheel can give that is still to be earned. */
export function AccentHeaderFragment() {
  const { translate } = useCard()
  const styles = useStyles()
  return (
    <View style={[styles.row, styles.besideWheel]}>
      <WheelAtSide isFaded />
      <TextColumn>
        <Caption>{translate('caption')}</Caption>
        <Title>{translate('title')}</Title>
      </TextColumn>
    </View>
  )
}

/** A wheel that can be spun now. */
export function ActionHeaderFragment() {
  const { translate } = useCard()
  const styles = useStyles()
  const [, , cyan] = BENEFIT_CARD_GRADIENTS.FILLED_BACKGROUND
  const [blue, lightBlue] = BENEFIT_CARD_GRADIENTS.FILLED_BACKGROUND
  return (
    <LinearGradient
      colors={[blue, blue, lightBlue, cyan]}
      locations={[0, 0.5, 0.96, 1]}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={[styles.row, styles.besideWheel]}
    >
      <WheelAtSide />
      <TextColumn>
        <Text.Body color="contrast" numberOfLines={1}>
          {translate('caption')}
        </Text.Body>
        <Text.Title variant="subsection" color="contrast" numberOfLines={useIsTight() ? 2 : undefined}>
          {translate('title')}
        </Text.Title>
      </TextColumn>
    </LinearGradient>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    paddingVertical: theme.Spacing12,
  },
  tight: { paddingVertical: theme.Spacing8 },
  column: { flex: 1, gap: theme.Spacing2 },
  avatar: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  icon: { width: theme.Size24, height: theme.Size24 },
  besideWheel: {
    minHeight: 84,
    paddingVertical: theme.Spacing8,
    paddingRight: 128,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    overflow: 'hidden',
  },
  wheel: { position: 'absolute', top: theme.Spacing12, right: -theme.Spacing12 },
}))
