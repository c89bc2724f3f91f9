import { Share } from 'react-native'

export const shareText = (message: string) => Share.share({ message })
