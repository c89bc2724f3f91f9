import { Image } from 'expo-image'

// A browser's screen reader reads out the address of a picture that has no text, and the library passes on only this one.
Object.assign(Image, { defaultProps: { accessibilityLabel: '' } })
