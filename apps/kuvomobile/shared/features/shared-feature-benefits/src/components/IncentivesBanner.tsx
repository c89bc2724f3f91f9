/*
 * Shows the server's message about a list of incentives in a pressable frame, and opens a dialog
 * with the details. The container joins the two: it gets the opening function from the hook and
 * hands it to the banner as its press handler. The banner builds its message from the incentives
 * and the screen name. The opening function relies on the ModalContext around it, and can also be
 * used without the banner.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { GradientBox, Touchable } from '@kuvo/ui-components'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, useContext } from 'react'
import { View, type ViewProps } from 'react-native'
import { useIncentivesBanner } from '../templates/useIncentivesBanner'
import { useIncentivesTemplateRender } from '../templates/useIncentivesTemplateRender'
import { IncentivesModal } from './IncentivesModal'
import { IncentiveText } from './IncentiveText'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'

interface IncentivesBannerProps extends Omit<ComponentProps<typeof GradientBox>, 'children'> {
  handleOnPress: () => void
  /** What the person can use here today. */
  incentives: LendingIncentive[]
  /** The route name of the screen: the server words the message for it. */
  screenName: string
}

/** The incentives in one line; without words for this screen there is none. */
export function IncentivesBanner({ handleOnPress, incentives, screenName, testID, ...rest }: IncentivesBannerProps) {
  const styles = useStyles()
  const { renderMessage } = useIncentivesBanner({ incentives })
  // The hook in the argument has to stay above the early return, or the number of hooks would
  // differ between a render with a message and one without.
  const { message } = renderMessage({ ...useIncentivesTemplateRender(), screenName })
  if (!message) return null
  return (
    <GradientBox borderColors={TemporaryIncentivesColors.incentivesGradient} rounded={12} {...rest} testID={testID}>
      <Touchable testID={testID && `${testID}-pressable`} onPress={handleOnPress} style={styles.row}>
        <IncentiveText text={message} style={styles.message} />
        <Icon name="info" size={20} />
      </Touchable>
    </GradientBox>
  )
}

interface ContainerProps extends ViewProps {
  incentives?: LendingIncentive[]
  screenName?: string
}

/** The banner with all that there is to know behind it. */
export function IncentivesBannerContainer({ incentives = [], screenName = '', ...rest }: ContainerProps) {
  const open = useOpenIncentives(incentives)
  // Only an empty list removes the View. Where there are incentives but no message, the View
  // stays, with nothing in it.
  if (incentives.length === 0) return null
  return (
    <View {...rest}>
      <IncentivesBanner incentives={incentives} screenName={screenName} handleOnPress={open} />
    </View>
  )
}

/** Opens what there is to know about these incentives. */
export function useOpenIncentives(incentives: LendingIncentive[]) {
  const { showModal, hideModal } = useContext(ModalContext)
  // The dialog gets the list of the render that made this function, so a handler kept from an
  // earlier render opens the earlier list.
  return () =>
    showModal({
      closable: true,
      onCancel: hideModal,
      content: <IncentivesModal hideModal={hideModal} incentives={incentives} />,
    })
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    minHeight: 44,
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing12,
  },
  message: { flex: 1 },
}))
