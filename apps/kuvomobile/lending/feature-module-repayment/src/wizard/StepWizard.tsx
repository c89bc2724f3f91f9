import { FormScroll } from '@kuvo/ui-components'
import { Header, IconName, NavigationButton, Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'

interface Block {
  children: ReactNode
}

interface HeaderProps {
  onBack?: () => void
  onClose?: () => void
}

export function RepaymentStepWizardHeader({ onBack, onClose }: HeaderProps) {
  const button = { size: 'md', colorScheme: 'primary', variant: 'subtle' } as const
  return (
    <Header.Root style={useStyles().header}>
      <Header.LeftContent>
        {onBack && <NavigationButton icon={IconName.Left} {...button} onPress={() => onBack()} />}
      </Header.LeftContent>
      <Header.RightContent>
        {onClose && <NavigationButton icon={IconName.Close} {...button} onPress={() => onClose()} />}
      </Header.RightContent>
    </Header.Root>
  )
}

/** A step's body; it scrolls above the footer. */
export function RepaymentStepWizardContent({ children, style }: Block & Pick<ComponentProps<typeof View>, 'style'>) {
  const styles = useStyles()
  return <FormScroll style={[styles.content, style]}>{children}</FormScroll>
}

export function RepaymentStepWizardFooter({ children }: Block) {
  return <View style={useStyles().footer}>{children}</View>
}

interface ButtonProps extends Pick<ComponentProps<typeof Button.Primary>, 'disabled' | 'isLoading' | 'onPress'> {
  variant?: 'ghost'
  colorScheme?: 'subtle'
  children: ReactNode
}

export function RepaymentStepWizardButton({ variant, colorScheme: _, ...rest }: ButtonProps) {
  const styles = useStyles()
  if (variant === 'ghost') return <Button.Ghost isFullWidth {...rest} />
  return <Button.Primary isFullWidth {...rest} style={rest.disabled && styles.disabled} />
}

export function RepaymentStepWizardTitle({ children }: Block) {
  return (
    <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong" style={useStyles().below}>
      {children}
    </Typography>
  )
}

export function RepaymentStepWizardParagraph({ children }: Block) {
  return (
    <Typography variant="BodyMdDefault" color="ColorTextBaseDefault" style={useStyles().below}>
      {children}
    </Typography>
  )
}

export function RepaymentStepWizardLabel({ children }: Block) {
  return (
    <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
      {children}
    </Typography>
  )
}

/** The sentence that carries a link. */
export function RepaymentStepWizardMessageLink({ children }: Block) {
  return (
    <Typography variant="CaptionSmDefault" color="ColorTextBaseDefault">
      {children}
    </Typography>
  )
}

export function RepaymentStepWizardLink({ style, ...rest }: TypographyProps) {
  return (
    <Typography
      variant="CaptionSmStrong"
      color="ColorTextPrimaryDefault"
      accessibilityRole="link"
      {...rest}
      style={[useStyles().link, style]}
    />
  )
}

export const RepaymentStepWizardPickerItemHeader = ({ children }: Block) => (
  <View style={useStyles().itemHeader}>{children}</View>
)

export function RepaymentStepWizardPickerItemLabel({ children }: Block) {
  return (
    <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
      {children}
    </Typography>
  )
}

/** An option's explanation under its header. */
export const RepaymentStepWizardPickerItemDisclosedContent = ({ children }: Block) => <View>{children}</View>

export function RepaymentStepWizardPickerItemParagraph({ children, strong }: Block & { strong?: boolean }) {
  return (
    <Typography variant={strong ? 'BodySmStrong' : 'BodySmDefault'} color="ColorTextBaseDefault">
      {children}
    </Typography>
  )
}

export const RepaymentStepWizardPickerItemImage = ({ source }: { source: number }) => (
  <Avatar.Image source={source} color="neutral" size="md" />
)

const useStyles = makeStyles((theme) => ({
  header: { justifyContent: 'space-between' },
  content: { paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing24 },
  footer: {
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
    paddingTop: theme.Spacing12,
    paddingBottom: theme.Spacing16,
  },
  // The usual grey is the colour of this page.
  disabled: { backgroundColor: theme.ColorBackgroundBaseStronger },
  below: { marginTop: theme.Size8 },
  link: { textDecorationLine: 'underline' },
  itemHeader: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}))
