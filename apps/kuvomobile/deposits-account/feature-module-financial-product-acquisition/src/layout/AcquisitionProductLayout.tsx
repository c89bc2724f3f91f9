import { CashFlowLayout } from '@kuvo/deposits-ui-components'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { AuthLayoutStyles, FormScroll, KeyboardRoom, WithDismissKeyboardView } from '@kuvo/ui-components'
import { ModalContext, ModalMode } from '@kuvo/ui-components-mobile-legacy'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, type ReactNode, use } from 'react'
import { View } from 'react-native'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { CancelModal } from './CancelModal'

const CONTAINER_BOTTOM_PADDING = 40
const KEYBOARD_GAP = 16

interface RootProps extends ComponentProps<typeof View> {
  /** What the phone's back button does; nothing by default. */
  onSystemBack?: () => void
}

/** The whole screen of a step. Its lower end stays above the keyboard, in step with the keyboard's own movement. */
function Root({ children, onSystemBack, ...rest }: RootProps) {
  const styles = useStyles()
  useBackHandlerRemover(() => {
    onSystemBack?.()
    return true
  })
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom {...rest}>
      <WithDismissKeyboardView style={styles.fill}>
        <KeyboardRoom least={CONTAINER_BOTTOM_PADDING} style={styles.fill}>
          {children}
        </KeyboardRoom>
      </WithDismissKeyboardView>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

/** Asks whether to leave; what was sent stays with the server. */
export function useExitQuestion() {
  const { showModal, hideModal } = use(ModalContext)
  const { events, leave } = useDepositsAccountNavigationContext()
  function exit() {
    hideModal()
    events.SELECT_CLOSE_DEPOSIT_ACCOUNT_CREATION_REQUEST()
    leave()
  }
  return () =>
    showModal({
      mode: ModalMode.BOTTOM,
      content: <CancelModal handleOnCancel={exit} handleOnContinue={hideModal} />,
      onCancel: hideModal,
    })
}

interface HeaderProps {
  onBack?: () => void
  /** Asks first, unless something else is to happen. */
  onClose?: () => void
}

function Header({ onBack, onClose }: HeaderProps) {
  const ask = useExitQuestion()
  return <CashFlowLayout.Header onBack={onBack} onClose={onClose ?? ask} />
}

interface BodyProps {
  title: string
  description?: ReactNode
  icon?: IconName
  children?: ReactNode
}

function Body({ title, description, icon, children }: BodyProps) {
  const styles = useStyles()
  return (
    <FormScroll style={styles.body}>
      {icon && (
        <View style={styles.tile}>
          <Icon name={icon} size={32} />
        </View>
      )}
      <View style={styles.head}>
        <Text.Title variant="screen" intensity="strong">
          {title}
        </Text.Title>
        {description ? (
          <Text.Body variant="large" intensity="weak">
            {description}
          </Text.Body>
        ) : null}
      </View>
      {children}
    </FormScroll>
  )
}

const Footer = ({ style, ...rest }: ComponentProps<typeof KeyboardRoom>) => (
  <KeyboardRoom most={KEYBOARD_GAP} {...rest} style={[useStyles().footer, style]} />
)

/** What the steps of the opening are laid out with. */
export const AcquisitionProductLayout = { Body, Footer, Header, Root }

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  fill: { flex: 1 },
  body: {
    gap: theme.Spacing24,
    paddingHorizontal: theme.Spacing24,
    paddingTop: theme.Spacing12,
    paddingBottom: theme.Spacing24,
  },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -theme.Spacing8,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  head: { gap: theme.Spacing8 },
  footer: {
    width: '100%',
    justifyContent: 'space-between',
    gap: theme.Spacing12,
    paddingTop: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
  },
}))
