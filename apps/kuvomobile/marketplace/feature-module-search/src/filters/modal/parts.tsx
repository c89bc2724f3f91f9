/*
 * Gives the filters' modals a common look: boxes for their areas, a title, a search field, two
 * buttons and two count badges. The boxes share one set of styles, in which spacing comes from the
 * theme. Most parts pass their props on, and the place of the spread decides whether a caller can
 * override a default.
 */
import { Badge, Input, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button, type ButtonProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

// What the contents of the filters' modals are put together from.

type Box = ComponentProps<typeof View>

/**
 * The style comes after the spread, so a style given by a caller is replaced, here and in the four
 * boxes below. The styles come from a hook, which has to run while the component renders.
 */
export const Container = (props: Box) => <View {...props} style={useStyles().container} />
export const HeaderContainer = (props: Box) => <View {...props} style={useStyles().header} />
export const TitleContainer = (props: Box) => <View {...props} style={useStyles().title} />
export const ContentContainer = (props: Box) => <View {...props} style={useStyles().content} />
export const FooterContainer = (props: Box) => <View {...props} style={useStyles().footer} />

export const Title = ({ children }: { children: ReactNode }) => (
  <Typography variant="HeadlineSmDefault" color="ColorTextBaseStrong" role="heading" style={{ marginTop: -4 }}>
    {children}
  </Typography>
)

/**
 * The spread comes last, so callers may replace the label or the placeholder. It also carries the
 * ref through which a reset clears the field.
 */
export function SearchInput(props: ComponentProps<typeof Input>) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.modal' })
  return <Input size="sm" aria-label={t('search')} placeholder={t('search')} autoCorrect={false} {...props} />
}

/**
 * Full width is a default that a caller can switch off, here and in the reset button.
 */
export const ButtonSubmit = (props: ButtonProps) => <Button.Primary isFullWidth {...props} />
export const ButtonReset = (props: ButtonProps) => <Button.Ghost isFullWidth {...props} />

/**
 * Narrowed to a number, because the badges show counts.
 */
type BadgeProps = Omit<ComponentProps<typeof Badge>, 'children'> & { children: number }

export const ChipFilterBadge = ({ children, ...rest }: BadgeProps) => (
  <Badge colorScheme="white" size="xs" {...rest}>
    <Typography variant="CaptionSmStrong" color="ColorTextPrimaryDefault" style={{ marginTop: -1 }}>
      {children}
    </Typography>
  </Badge>
)

export const ModalFilterBadge = ({ children, ...rest }: BadgeProps) => (
  <Badge colorScheme="neutral_strong" size="sm" {...rest}>
    <Typography variant="BodySmStrong" color="ColorTextPrimaryDefault">
      {children}
    </Typography>
  </Badge>
)

/**
 * The container may shrink within its modal; without that, a long list inside would push the
 * buttons out instead of scrolling.
 */
const useStyles = makeStyles((theme) => ({
  container: { flexShrink: 1, gap: theme.Spacing24 },
  header: { gap: theme.Spacing12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  content: { width: '100%', gap: theme.Spacing12 },
  footer: { gap: theme.Spacing8 },
}))
