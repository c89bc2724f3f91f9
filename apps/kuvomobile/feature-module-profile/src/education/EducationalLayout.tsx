/*
 * Draws a sliding modal with a close button, a coloured square for picture and title, the caller's
 * children, and buttons at the foot. It keeps no state of its own: the caller shows and hides it
 * through `visible`, and has to turn that off in `onClose`. Picture and colours are looked up in
 * `PAGE_DETAILS` by `modalStyle`.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { KuvoV2Light, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, Modal, ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { EducationalModalType } from './educationalModalType'
import { PAGE_DETAILS } from './PAGE_DETAILS'

export interface EducationalLayoutProps {
  visible: boolean
  modalStyle: EducationalModalType
  /**
   * A string is drawn as a heading in the style's title colour; any other node is put in as it is
   * and brings its own looks.
   */
  title: ReactNode
  textOnPress: string
  /**
   * Without it the second button is left out, even if `secondaryOnPress` is given.
   */
  textSecondadryOnPress?: string
  /**
   * The button area shows if this or `secondaryOnPress` is given; with neither, the page has no
   * buttons and `textOnPress` goes unused.
   */
  onPress?: () => void
  secondaryOnPress?: () => void
  /**
   * Runs for the close button and for the modal's own close request, which on Android comes from
   * the back button.
   */
  onClose: () => void
  children?: ReactNode
}

export function EducationalLayout({
  visible,
  modalStyle,
  title,
  textOnPress,
  textSecondadryOnPress,
  onPress,
  secondaryOnPress,
  onClose,
  children,
}: EducationalLayoutProps) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'education' })
  const styles = useStyles()
  // The top inset pads the page, the bottom one pads the buttons, there with a minimum of 38: an
  // inset of 34 gives 38, one of 48 gives 48.
  const insets = useSafeAreaInsets()
  // The content is at least as tall as the window below the top inset: a height of 800 with an
  // inset of 50 gives 750. `space-between` can then push the buttons to the bottom of a short
  // page, while a long page scrolls and has them after its text.
  const { height } = useWindowDimensions()
  const { picture, squareColor, titleColor } = PAGE_DETAILS[modalStyle]
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={onClose}>
      <View style={[styles.page, { paddingTop: insets.top }]}>
        <ScrollView contentContainerStyle={[styles.content, { minHeight: height - insets.top }]}>
          <View style={styles.parts}>
            <Touchable testID="CloseButton" aria-label={t('close')} onPress={onClose} style={styles.close}>
              <Icon name="close" size="sm" color="ColorIconPrimaryDefault" />
            </Touchable>
            <View style={[styles.square, { backgroundColor: squareColor }]}>
              <Image source={picture} style={styles.picture} />
              {typeof title === 'string' ? (
                <Typography theme={KuvoV2Light} variant="HeadlineLgDefault" color={titleColor} role="heading">
                  {title}
                </Typography>
              ) : (
                title
              )}
            </View>
            {children}
          </View>
          {(onPress || secondaryOnPress) && (
            <View style={[styles.buttons, { paddingBottom: Math.max(insets.bottom, 38) }]}>
              {textSecondadryOnPress ? (
                <Button.Ghost isFullWidth onPress={secondaryOnPress}>
                  {textSecondadryOnPress}
                </Button.Ghost>
              ) : null}
              <Button.Primary isFullWidth onPress={onPress}>
                {textOnPress}
              </Button.Primary>
            </View>
          )}
        </ScrollView>
      </View>
    </Modal>
  )
}

/**
 * The right margin of `close` cancels its padding, so the touch area is larger than the icon, yet
 * the icon lines up with the content's edge.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { justifyContent: 'space-between', gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  parts: { gap: theme.Spacing24 },
  close: {
    alignSelf: 'flex-end',
    padding: theme.Spacing8,
    marginRight: -theme.Spacing8,
    marginBottom: -theme.Spacing12,
  },
  square: {
    minHeight: 200,
    justifyContent: 'space-between',
    gap: theme.Spacing32,
    padding: theme.Spacing24,
    borderRadius: theme.BorderRadiusRound24,
  },
  picture: { width: 48, height: 48 },
  buttons: { gap: theme.Spacing8 },
}))
