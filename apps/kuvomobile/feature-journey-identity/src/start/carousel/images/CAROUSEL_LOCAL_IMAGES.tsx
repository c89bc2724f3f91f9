import {
  LandscapePicture,
  ProductArmchair,
  ProductFridge,
  ProductHeadphones,
  ProductLamp,
  ProductPhone,
} from '@kuvo/ui-icons'
import type { ComponentProps, ComponentType } from 'react'
import { View } from 'react-native'
import { Gift } from './Gift'

/** The height of these pictures over their width. */
export const PICTURE_RATIO = 460 / 390

export interface PictureProps {
  width: number
}

interface Subject {
  Drawing: ComponentType<{ width: number }>
  /** The drawing's left edge, its foot and its width, on a canvas of 390 × 460. */
  x: number
  foot: number
  width: number
  /** Its height over its width. */
  ratio: number
}

/** The same hills for all slides, at another hour and with something else on them. */
function sceneWith(hour: ComponentProps<typeof LandscapePicture>['hour'], subjects: Subject[] = []) {
  return function Picture({ width }: PictureProps) {
    const scale = width / 390
    return (
      <View style={{ width, height: PICTURE_RATIO * width }}>
        <LandscapePicture hour={hour} height={PICTURE_RATIO * width} />
        {subjects.map(({ Drawing, ...subject }) => (
          <View
            key={subject.x}
            style={{
              position: 'absolute',
              left: subject.x * scale,
              top: (subject.foot - subject.width * subject.ratio) * scale,
            }}
          >
            <Drawing width={subject.width * scale} />
          </View>
        ))}
      </View>
    )
  }
}

/** The pictures that come with the app, by slide. */
export const CAROUSEL_LOCAL_IMAGES: Partial<Record<string, ComponentType<PictureProps>>> = {
  'vp-001': sceneWith('morning', [{ Drawing: ProductPhone, x: 176, foot: 228, width: 84, ratio: 120 / 84 }]),
  'vp-002': sceneWith('violet', [
    { Drawing: ProductFridge, x: 162, foot: 226, width: 68, ratio: 124 / 92 },
    { Drawing: ProductHeadphones, x: 232, foot: 230, width: 54, ratio: 116 / 112 },
    { Drawing: ProductLamp, x: 12, foot: 230, width: 72, ratio: 128 / 108 },
  ]),
  'vp-003': sceneWith('morning', [{ Drawing: Gift, x: 186, foot: 228, width: 84, ratio: 1 }]),
  'vp-004': sceneWith('amber', [{ Drawing: ProductArmchair, x: 172, foot: 230, width: 104, ratio: 1 }]),
  'vp-005': sceneWith('amber'),
}
