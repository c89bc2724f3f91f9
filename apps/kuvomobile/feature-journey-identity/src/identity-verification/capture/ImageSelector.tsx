/*
 * Shows one blueprint over the camera and, if the step asks for it, a row of buttons to switch
 * between the documents. The selection is kept here as an index into the images, and a change is
 * also reported to analytics and to the parent. The index stays valid only while the parent keeps
 * the order of the list.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { getScreenSizeByHeight, ScreenSize, WINDOW_HEIGHT } from '@kuvo/ui-components'
import { makeStyles, withAlpha } from '@kuvo/ui-theme'
import { useState } from 'react'
import { View } from 'react-native'
import { Platform } from '../analytics'
import { PhotoSelectionButton } from './PhotoSelectionButton'
import type { BlueprintImage } from './stepSettings'

interface ImageSelectorProps {
  images: BlueprintImage[]
  mirrorImage: boolean
  onImageToggled?: (typeName: string) => void
}

/** The blueprint over the camera, and the choice among several. */
export function ImageSelector({ images, mirrorImage, onImageToggled }: ImageSelectorProps) {
  const styles = useStyles()
  const [selectedIndex, setSelectedIndex] = useState(0)
  // Undefined for an empty list, in which case nothing is drawn. The check has to follow the
  // hooks, which must run on every render.
  const shown = images[selectedIndex]
  if (!shown) return null

  // Sets both the margin and the share of the window's height: a window of 800 that is not small
  // gives a blueprint 480 high, a small one of 600 gives 300.
  const isSmall = getScreenSizeByHeight() === ScreenSize.SMALL
  const Blueprint = shown.source

  // The blueprint changes in any case, but the event and the callback need a type name on both
  // images and a handler. The names are read before the index is set, so current still means the
  // one being left.
  function select(index: number) {
    const current = shown?.ampli?.typeName
    const selected = images[index]?.ampli?.typeName
    if (current && selected && onImageToggled) {
      ampli.idvToggleIdType({ current, selected, platform: Platform.App })
      onImageToggled(selected)
    }
    setSelectedIndex(index)
  }

  return (
    <>
      <View testID={shown.testID} style={[styles.blueprint, isSmall && styles.narrow]}>
        <Blueprint height={WINDOW_HEIGHT * (isSmall ? 0.5 : 0.6)} />
      </View>
      {mirrorImage && (
        <View role="radiogroup" style={styles.choice}>
          {images.map(({ testID, buttonText }, index) => (
            <PhotoSelectionButton
              key={testID}
              testID={`${testID}-button`}
              buttonText={buttonText}
              isSelected={index === selectedIndex}
              setSelectedImageIndex={() => select(index)}
            />
          ))}
        </View>
      )}
    </>
  )
}

/**
 * The row has a fixed width, and each button takes half of it, so it is laid out for two images.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  blueprint: { alignItems: 'center', marginHorizontal: theme.Spacing32, pointerEvents: 'none' },
  narrow: { marginHorizontal: theme.Spacing16 },
  choice: {
    flexDirection: 'row',
    width: 256,
    marginTop: theme.Spacing12,
    padding: theme.Spacing4,
    borderRadius: borderRadius.full,
    backgroundColor: withAlpha(colors.neutral[50], 0.28),
  },
}))
