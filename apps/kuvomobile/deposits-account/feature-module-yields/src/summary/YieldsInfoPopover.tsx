import { Popover } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { motion } from '@kuvo/ui-theme'
import { useYieldsSummaryContext } from './YieldsSummaryContext'

export const popoverStyle = { width: 300 }
export const YIELDS_POPOVER_ANIMATION_DELAY = motion.duration.move

/** The hint that is due, beside what it explains. */
export function YieldsInfoPopover() {
  const { data, actions } = useYieldsSummaryContext()
  const { currentPopoverData: hint, isPopoverVisible } = data
  if (!hint) return null
  const close = () => void actions.handleClosePopover()
  return (
    <Popover.Root
      from={hint.from}
      isVisible={isPopoverVisible}
      placement={hint.placement}
      popoverVariant="DARK"
      hasCloseIcon
      popoverStyle={popoverStyle}
      animationConfig={{ delay: isPopoverVisible ? YIELDS_POPOVER_ANIMATION_DELAY : 0 }}
      onRequestClose={close}
    >
      <Popover.Header>
        <Popover.Title>{hint.title}</Popover.Title>
      </Popover.Header>
      <Popover.Body>
        <Popover.Description>{hint.description}</Popover.Description>
      </Popover.Body>
      <Popover.Footer>
        <Button.Secondary size="sm" onPress={close}>
          {hint.cta}
        </Button.Secondary>
      </Popover.Footer>
    </Popover.Root>
  )
}
