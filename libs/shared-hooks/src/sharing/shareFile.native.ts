import { shareAsync } from 'expo-sharing'

/** Opens the share sheet; done when it has closed. The file’s ending tells its type. */
export const shareFile = (path: string) => shareAsync(path)
