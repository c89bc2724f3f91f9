import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular'
import { Outfit_500Medium } from '@expo-google-fonts/outfit/500Medium'
import { Outfit_600SemiBold } from '@expo-google-fonts/outfit/600SemiBold'
import { Outfit_700Bold } from '@expo-google-fonts/outfit/700Bold'
import { fontWeight } from './base/typography'

// One family with four weights, so that a style chooses its face by `fontWeight` on every platform.
export const fontFaces = [
  { path: Outfit_400Regular, weight: fontWeight.regular },
  { path: Outfit_500Medium, weight: fontWeight.medium },
  { path: Outfit_600SemiBold, weight: fontWeight.semiBold },
  { path: Outfit_700Bold, weight: fontWeight.bold },
]
