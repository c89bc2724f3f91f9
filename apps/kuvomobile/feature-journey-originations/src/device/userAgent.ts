import { nativeApplicationVersion } from 'expo-application'
import { osName, osVersion } from 'expo-device'

/** What a browser would say of itself. */
export const userAgent = `Kuvo/${nativeApplicationVersion ?? ''} (${osName ?? ''} ${osVersion ?? ''})`
