import { Touchable } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import type { BannerItem } from '../banner'
import { useBannerTheme } from './BannerTheme'
import { BANNER_RENDER, Layout } from './layouts'

export const BANNER_HEIGHT = 156

interface BannerProps extends Pick<BannerItem, 'layout' | 'image'> {
  tag: ReactNode
  onPress?: () => void
  /** Its texts. */
  children: ReactNode
}

/** The frame, with the arrangement that the campaign's kind asks for. */
export function Banner({ layout, image, tag, onPress, children }: BannerProps) {
  const styles = useStyles()
  const { hasBorder } = useBannerTheme()
  const Arrangement = BANNER_RENDER.get(layout.type) ?? Layout.FeaturePhoto
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      activeOpacity={0.9}
      style={[styles.frame, hasBorder && styles.border]}
    >
      <Arrangement {...image} tag={tag}>
        {children}
      </Arrangement>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  frame: {
    width: '98%',
    height: BANNER_HEIGHT,
    marginLeft: 4,
    borderRadius: theme.BorderRadiusRound12,
    overflow: 'hidden',
    // The list clips its pages: the keyboard's ring goes inside.
    outlineOffset: -4,
  },
  border: { borderWidth: 1, borderColor: theme.ColorBorderBaseWeak },
}))
