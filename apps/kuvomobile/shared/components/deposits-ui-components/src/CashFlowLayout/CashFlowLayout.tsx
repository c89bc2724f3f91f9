import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { AuthLayoutStyles, FormScroll, KeyboardRoom } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { ButtonSurface, HeaderBar, HeaderMiddle, HeaderSide } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, type ReactNode, use } from 'react'
import { useTranslation } from 'react-i18next'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

const SCREEN_EDGE = 38
const KEYBOARD_GAP = 16

/**
 * The whole screen of a step: its lower end stays above the keyboard. People leave it by its own buttons alone, so each
 * needs a way out: the phone's back button and the swipe back do nothing.
 */
function Wrapper({ children }: { children: ReactNode }) {
  useBackHandlerRemover()
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <KeyboardRoom least={Math.max(bottom, SCREEN_EDGE)} style={useStyles().fill}>
        {children}
      </KeyboardRoom>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

interface HeaderProps {
  /** A text, or a mark in its place. */
  title?: ReactNode
  onBack?: () => void
  onClose?: () => void
  /** White, over a dark ground. */
  isInverted?: boolean
}

function Header({ title, onBack, onClose, isInverted = false }: HeaderProps) {
  const { t } = useTranslation('deposits-ui-components')
  const color = isInverted ? 'contrast' : 'kuvo'
  const button = (name: IconName, label: string, onPress?: () => void) =>
    onPress && (
      <ButtonSurface accessibilityLabel={label} activeOpacity={0.6} onPress={() => onPress()}>
        <Icon name={name} color={color} intensity="700" />
      </ButtonSurface>
    )
  return (
    <>
      <AuthLayoutStyles.SafeArea />
      <HeaderBar>
        <HeaderSide>{button(IconName.Left, t('back'), onBack)}</HeaderSide>
        <HeaderMiddle>
          {typeof title === 'string' ? (
            <Text.Title
              variant="body"
              align="center"
              accessibilityRole="header"
              color={isInverted ? 'contrast' : undefined}
            >
              {title}
            </Text.Title>
          ) : (
            title
          )}
        </HeaderMiddle>
        <HeaderSide>{button(IconName.Close, t('close'), onClose)}</HeaderSide>
      </HeaderBar>
    </>
  )
}

/** What scrolls. A field that is written in stays in sight. */
function Body({ style, ...rest }: ComponentProps<typeof FormScroll>) {
  return <FormScroll {...rest} style={[useStyles().body, style]} />
}

/** What to do next, one above the other. */
const Footer = ({ children }: { children: ReactNode }) => (
  <KeyboardRoom most={KEYBOARD_GAP} style={useStyles().footer}>
    {children}
  </KeyboardRoom>
)

/** The steps in which money comes into the account or leaves it. */
export const CashFlowLayout = { Wrapper, Header, Body, Footer }

const useStyles = makeStyles(({ uiKit: { colors, spacing } }) => ({
  fill: { flex: 1 },
  body: { gap: spacing[6], paddingHorizontal: spacing[6], paddingTop: spacing[2], paddingBottom: spacing[6] },
  footer: {
    gap: spacing[3],
    paddingTop: spacing[4],
    paddingHorizontal: spacing[6],
    borderTopWidth: 1,
    borderTopColor: colors.neutral[200],
  },
}))
