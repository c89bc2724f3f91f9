import { GradientBox } from '@kuvo/ui-components'
import type { SceneBridge } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { CAROUSEL_CARD_HEIGHT } from '../frames'
import { PressableCard } from '../PressableCard'
import { CardFace, FootItem } from './CardFace'

const GRADIENT_BORDER_COLORS = ['#FFBB24', '#EF766A', '#A6C8FB', '#5ED9D7']

interface IncentiveCardBaseProps {
  children: ReactNode
  picture?: typeof SceneBridge
  /** Where the offer holds. */
  channel?: string
  until?: string
  onPress: () => void
  channelIcon?: string
}

/** An offer to pay in instalments. The whole card leads to the products, as does the heading among its content. */
export function IncentiveCardBase(props: IncentiveCardBaseProps) {
  const { children, picture, channel, until, onPress, channelIcon = 'storefront' } = props
  const foot = (
    <>
      <FootItem icon={channelIcon} iconColor={channelIcon === 'bag-filled' ? 'interactive' : 'neutral'}>
        {channel}
      </FootItem>
      {until ? <FootItem icon="timer-fast">{until}</FootItem> : null}
    </>
  )
  return (
    <PressableCard hasButton onPress={onPress}>
      <GradientBox
        borderWidth={2}
        borderColors={GRADIENT_BORDER_COLORS}
        rounded={16}
        colorScheme="unstyled"
        style={useStyles().card}
      >
        <CardFace picture={picture} foot={channel || until ? foot : undefined}>
          {children}
        </CardFace>
      </GradientBox>
    </PressableCard>
  )
}

/** Opens the terms, and not what the card around it leads to. */
export function IncentiveTerms({ children, url = Installation.KUVO_TERMS_URL }: { children: string; url?: string }) {
  const openTerms = (event: GestureResponderEvent) => {
    event.stopPropagation()
    void openURLExternally(url)
  }
  return (
    <Text.Legal role="link" underlined onPress={openTerms}>
      {children}
    </Text.Legal>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { height: CAROUSEL_CARD_HEIGHT, marginHorizontal: theme.Spacing8 },
}))
