import { colors, makeStyles } from '@kuvo/ui-theme'

/** The slide that shows, and the room as it was measured. */
export interface CarouselPlace {
  index: number
  /** Of the whole carousel. */
  height: number
  /** What the slides have. */
  area: { width: number; height: number }
}

export const nowhere: CarouselPlace = { index: 0, height: 0, area: { width: 0, height: 0 } }

/** On a carousel lower than this the words need the room. */
export const SHORT = 460

export const useCarouselStyles = makeStyles((theme) => ({
  container: { flex: 1, overflow: 'hidden', backgroundColor: colors.kuvo[700] },
  logo: { alignItems: 'center', marginTop: theme.Spacing24, marginBottom: theme.Spacing12 },
  logoShort: { marginTop: theme.Spacing12, marginBottom: 0 },
  slides: { flex: 1, overflow: 'hidden' },
}))
