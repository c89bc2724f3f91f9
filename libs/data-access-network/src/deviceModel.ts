/*
 * Gives the device's model name, or an empty string when it is unknown.
 */
import { modelName } from 'expo-device'

export const deviceModel = () => modelName ?? ''
