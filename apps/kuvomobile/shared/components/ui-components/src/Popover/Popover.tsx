import { Icon, IconName, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles, TouchArea, useTheme } from '@kuvo/ui-theme'
import { type ComponentProps, memo } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import { PopoverView, type PopoverViewProps } from './PopoverView'

export const PopoverVariant = { DEFAULT: 'DEFAULT', DARK: 'DARK' } as const
export type PopoverVariant = keyof typeof PopoverVariant

interface PopoverProps extends PopoverViewProps {
  hasCloseIcon?: boolean
  popoverVariant?: PopoverVariant
}

/** A hint that points at something on the screen. */
const Root = memo(function Popover({
  children,
  hasCloseIcon = true,
  popoverVariant = 'DEFAULT',
  onRequestClose,
  popoverStyle,
  backgroundStyle,
  ...rest
}: PopoverProps) {
  const { t } = useTranslation('ui-kit')
  const styles = useStyles()
  const theme = useTheme()
  const fill = {
    DEFAULT: theme.ColorBackgroundInvertDefault,
    DARK: theme.color.background.contrast.default,
  }[popoverVariant]
  return (
    <PopoverView
      {...rest}
      onRequestClose={onRequestClose}
      popoverStyle={[
        styles.bubble,
        { paddingRight: hasCloseIcon ? theme.Spacing40 : theme.Spacing16 },
        popoverStyle,
        { backgroundColor: fill },
      ]}
      backgroundStyle={[styles.clear, backgroundStyle]}
    >
      {children}
      {hasCloseIcon && (
        <Pressable
          role="button"
          aria-label={t('close')}
          testID="popover-close-button"
          onPress={onRequestClose}
          style={styles.close}
        >
          <TouchArea />
          <Icon name={IconName.Close} color="ColorIconInvertDefault" size="sm" />
        </Pressable>
      )}
    </PopoverView>
  )
})

type Text = ComponentProps<typeof Typography>
type Block = ComponentProps<typeof View>

const Title = (props: Text) => <Typography variant="TitleLgDefault" color="ColorTextInvertDefault" {...props} />
const Description = (props: Text) => <Typography variant="BodySmDefault" color="ColorTextInvertDefault" {...props} />

const Header = (props: Block) => <View {...props} />
const Body = ({ style, ...rest }: Block) => <View {...rest} style={[useStyles().body, style]} />
const Footer = ({ style, ...rest }: Block) => <View {...rest} style={[useStyles().footer, style]} />

export const Popover = { Root, Header, Title, Body, Description, Footer }

const useStyles = makeStyles((theme) => ({
  bubble: { borderRadius: 12 },
  clear: { opacity: 0 },
  close: {
    position: 'absolute',
    top: theme.Spacing12,
    right: theme.Spacing12,
    outlineColor: theme.ColorIconInvertDefault,
  },
  body: { marginTop: theme.Spacing4 },
  footer: { marginTop: theme.Spacing12, flexDirection: 'row', gap: theme.Spacing8 },
}))
