/*
 * Frames an offer with a gradient border, makes the whole of it pressable and puts a footer with
 * channel and end date below the content. The caller hands in the content and the press handler.
 * IncentiveTerms is meant to sit within that content: it has a press of its own, which must not
 * count as one on the card.
 */
import { GradientBox } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import type { ReactNode } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import { CAROUSEL_CARD_HEIGHT } from '../frames'
import { PressableCard } from '../PressableCard'

const GRADIENT_BORDER_COLORS = ['#FFBB24', '#EF766A', '#A6C8FB', '#5ED9D7']

interface IncentiveCardBaseProps {
  children: ReactNode
  /** Where the offer holds. */
  channel?: string
  /**
   * Text that is drawn as it comes, so it has to be formatted already. Without it the timer's row
   * is left out.
   */
  until?: string
  onPress: () => void
  /**
   * Left out or undefined it becomes 'storefront'. 'bag-filled' also switches the icon's colour to
   * interactive.
   */
  channelIcon?: string
}

/** An offer to pay in instalments. The whole card leads to the products, as does the heading among its content. */
export function IncentiveCardBase(props: IncentiveCardBaseProps) {
  const { children, channel, until, onPress, channelIcon = 'storefront' } = props
  const styles = useStyles()
  // With neither channel nor until there is no footer, and its dividing line goes too.
  return (
    <PressableCard hasButton onPress={onPress}>
      <GradientBox
        borderWidth={2}
        borderColors={GRADIENT_BORDER_COLORS}
        rounded={16}
        colorScheme="unstyled"
        style={styles.card}
      >
        <View style={styles.content}>{children}</View>
        {channel || until ? (
          <View style={styles.footer}>
            <View style={styles.item}>
              <Icon name={channelIcon} size={16} color={channelIcon === 'bag-filled' ? 'interactive' : 'neutral'} />
              <Text.Legal>{channel}</Text.Legal>
            </View>
            {until ? (
              <View style={styles.item}>
                <Icon name="timer-fast" size={16} />
                <Text.Legal>{until}</Text.Legal>
              </View>
            ) : null}
          </View>
        ) : null}
      </GradientBox>
    </PressableCard>
  )
}

/** Opens the terms, and not what the card around it leads to. */
export function IncentiveTerms({ children }: { children: string }) {
  const openTerms = useOpenTermsAndConditions()
  return (
    <Text.Legal role="link" onPress={openTerms}>
      {children}
    </Text.Legal>
  )
}

const useOpenTermsAndConditions = () => (event: GestureResponderEvent) => {
  // Keeps the press from travelling up to the PressableCard, whose onPress leads elsewhere.
  event.stopPropagation()
  void openURLExternally(Installation.KUVO_TERMS_URL)
}

/**
 * The height is a minimum, so long content makes the card grow instead of being cut off. The
 * content takes up the spare height, which keeps the footer at the bottom edge.
 */
const useStyles = makeStyles((theme) => ({
  card: { minHeight: CAROUSEL_CARD_HEIGHT },
  content: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing8, padding: theme.Spacing12 },
  footer: {
    gap: theme.Spacing4,
    padding: theme.Spacing12,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBackgroundBaseStronger,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
}))
