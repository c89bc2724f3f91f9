import { Dimensions } from 'react-native'

// Taken once: whoever must follow a turned screen uses `useWindowDimensions`.
export const { width: WINDOW_WIDTH, height: WINDOW_HEIGHT } = Dimensions.get('window')

export const ScreenSize = { SMALL: 'SMALL', MEDIUM: 'MEDIUM', LARGE: 'LARGE' } as const
export type ScreenSize = keyof typeof ScreenSize

function sizeOf(length: number, medium: number, large: number): ScreenSize {
  if (length < medium) return 'SMALL'
  return length < large ? 'MEDIUM' : 'LARGE'
}

/** Small phones, other phones, tablets. */
export const getScreenSize = () => sizeOf(WINDOW_WIDTH, 375, 600)

export const getScreenSizeByHeight = () => sizeOf(WINDOW_HEIGHT, 700, 1000)
