/*
 * Shows pictures full screen in a modal, to be swiped and zoomed, with a close button and, for
 * more than one picture, arrows, a counter and dots. The gallery owns the current position: the
 * arrows only ask it to move, and its `onIndexChange` then updates the `index` from which counter,
 * dots and disabled arrows are drawn. Swipes take the same way back, so both stay in step.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { isIos } from '@kuvo/utils'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Modal, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit'
import { Touchable } from '../Touchable/Touchable'
import { FittedImage } from './ZoomableImage'

const maxScale = 3

interface ProductImageZoomModalProps {
  /** The pictures' addresses. */
  images: string[]
  /** The first one shown. */
  initialIndex?: number
  isVisible: boolean
  onClose: () => void
}

/**
 * The state lives in `Viewer` and not here, because a hidden modal doesn't keep its children
 * mounted: the next opening starts again at its own `initialIndex`. `onRequestClose` makes
 * Android's back button close it like the cross does.
 */
export function ProductImageZoomModal({ isVisible, onClose, ...rest }: ProductImageZoomModalProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={isVisible}
      onRequestClose={onClose}
    >
      <Viewer onClose={onClose} {...rest} />
    </Modal>
  )
}

/**
 * Needs its own `GestureHandlerRootView`: on Android a modal's content lies outside the app's view
 * tree, and gestures wouldn't reach it through the app's root.
 */
function Viewer({ images, initialIndex = 0, onClose }: Omit<ProductImageZoomModalProps, 'isVisible'>) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'product-image-zoom' })
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  // The handle through which the arrows move the gallery; it is empty until mounted, hence the
  // optional calls.
  const gallery = useRef<GalleryRefType>(null)
  // Counts from zero and is only written by the gallery. Setting it from a button would move the
  // counter without the picture.
  const [index, setIndex] = useState(initialIndex)
  // With three pictures and index 0 the counter gets position 1 and 'previous' is disabled; at
  // index 2 'next' is. These limits keep the arrows from asking for a picture outside the list.
  // With one picture or none the whole footer is left out.
  const total = images.length

  // Header and footer lie over the gallery instead of taking space from it. On iOS the header
  // starts at the safe area's inset, elsewhere at the fixed `top` of its style. The dots' keys
  // join address and position, so the same picture may appear twice in the list.
  return (
    <GestureHandlerRootView style={styles.root}>
      <View style={styles.backdrop}>
        <Gallery
          ref={gallery}
          data={images}
          initialIndex={initialIndex}
          maxScale={maxScale}
          onIndexChange={setIndex}
          renderItem={(uri, position) => (
            <FittedImage source={{ uri }} accessibilityLabel={t('picture', { position: position + 1, total })} />
          )}
        />
      </View>
      <View style={[styles.header, isIos && { top: insets.top }]}>
        <View style={styles.headerLeft}>
          <View style={styles.shade}>
            <IconButton icon={IconName.Close} label={t('close')} onPress={onClose} />
          </View>
        </View>
      </View>
      {total > 1 && (
        <View style={[styles.footer, { marginBottom: insets.bottom }]}>
          <View style={[styles.row, styles.shade]}>
            <IconButton
              icon={IconName.ChevronLeft}
              label={t('previous')}
              disabled={index === 0}
              onPress={() => gallery.current?.setIndex(index - 1)}
            />
            <Text.Body color="contrast" aria-live="polite">
              {t('counter', { position: index + 1, total })}
            </Text.Body>
            <IconButton
              icon={IconName.ChevronRight}
              label={t('next')}
              disabled={index === total - 1}
              onPress={() => gallery.current?.setIndex(index + 1)}
            />
          </View>
          <View style={[styles.row, styles.shade, styles.dots]}>
            {images.map((uri, position) => (
              <View key={`${uri} ${position}`} style={[styles.dot, position === index && styles.currentDot]} />
            ))}
          </View>
        </View>
      )}
    </GestureHandlerRootView>
  )
}

interface IconButtonProps {
  icon: IconName
  label: string
  disabled?: boolean
  onPress: () => void
}

/**
 * The icon carries no text, so `label` is the button's only name for screen readers. A disabled
 * button stays in place, dimmed, so the counter between the arrows doesn't shift.
 */
function IconButton({ icon, label, disabled = false, onPress }: IconButtonProps) {
  const styles = useStyles()
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.iconButton, disabled && styles.disabled]}
    >
      <Icon name={icon} color="contrast" />
    </Touchable>
  )
}

/**
 * Both bars set `elevation` beside `zIndex`, since Android also orders overlapping views by
 * elevation. The current dot is 8 wide against 6, so it stands out by size as well as by
 * brightness.
 */
const useStyles = makeStyles((theme) => ({
  root: { flex: 1 },
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  header: {
    position: 'absolute',
    top: theme.Spacing48,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.Spacing16,
    zIndex: 10,
    elevation: 10,
  },
  headerLeft: { justifyContent: 'center', paddingLeft: theme.Spacing8 },
  footer: {
    position: 'absolute',
    bottom: theme.Spacing24,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing8,
    zIndex: 10,
    elevation: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap' },
  // A zoomed picture may be white.
  shade: { borderRadius: theme.border.radius.round[24], backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  dots: { padding: theme.Spacing4 },
  iconButton: {
    width: theme.size[40],
    height: theme.size[40],
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
  dot: {
    width: 6,
    height: 6,
    marginHorizontal: theme.Spacing4,
    borderRadius: 5,
    backgroundColor: 'rgba(255,255,255,0.45)',
  },
  currentDot: { width: 8, height: 8, backgroundColor: 'rgba(255,255,255,0.95)' },
}))
