import { GradientBox } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { CAROUSEL_CARD_HEIGHT } from '../frames'
import { PressableCard } from '../PressableCard'

const GRADIENT_BORDER_COLORS = ['#FFBB24', '#EF766A', '#A6C8FB', '#5ED9D7']

interface IncentiveCardBaseProps {
  children: ReactNode
  /** Where the offer holds. */
  channel?: string
  until?: string
  onPress: () => void
  channelIcon?: string
  /** The content has a button with the same action, beside others. */
  hasButton?: boolean
}

/** An offer to pay in instalments; the whole card leads to the products. */
export function IncentiveCardBase(props: IncentiveCardBaseProps) {
  const { children, channel, until, onPress, channelIcon = 'storefront', hasButton } = props
  const styles = useStyles()
  return (
    <PressableCard hasButton={hasButton} onPress={onPress}>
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

const useStyles = makeStyles((theme) => ({
  card: { height: CAROUSEL_CARD_HEIGHT, marginHorizontal: theme.Spacing8 },
  content: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing8, padding: theme.Spacing12 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    padding: theme.Spacing12,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBackgroundBaseStronger,
  },
  item: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
}))
