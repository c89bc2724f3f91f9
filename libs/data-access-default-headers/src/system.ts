export { osName, osVersion } from 'expo-device'
export { updateId } from 'expo-updates'
