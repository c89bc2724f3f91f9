import { Touchable } from '@kuvo/ui-components'
import { byTouchAlone } from '@kuvo/ui-primitives'
import type { ReactNode } from 'react'
import { ACTIVE_OPACITY, DELAY_PRESS_IN } from '../vocabulary/benefitCardConstants'

interface PressableCardProps {
  onPress: () => void
  /** It has a button that leads to the same place: whoever listens or uses a keyboard finds that one. */
  hasButton?: boolean
  activeOpacity?: number
  children?: ReactNode
}

/** A card that can be pressed anywhere. */
export const PressableCard = ({ onPress, hasButton, activeOpacity = ACTIVE_OPACITY, children }: PressableCardProps) => (
  <Touchable
    activeOpacity={activeOpacity}
    unstable_pressDelay={DELAY_PRESS_IN}
    onPress={() => onPress()}
    {...(hasButton && byTouchAlone)}
  >
    {children}
  </Touchable>
)
