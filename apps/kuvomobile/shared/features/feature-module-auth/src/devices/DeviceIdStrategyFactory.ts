import { AndroidDeviceIdStrategy } from './AndroidDeviceIdStrategy'
import type { DeviceIdStrategy } from './DeviceIdStrategy'
import { IOSDeviceIdStrategy } from './IOSDeviceIdStrategy'

const unknownPlatform: DeviceIdStrategy = {
  async getDeviceId() {
    console.warn('Platform not supported for secure device ID')
    return ''
  },
  async storeDeviceId() {
    console.warn('Platform not supported for secure device ID storage')
  },
}

export const DeviceIdStrategyFactory = {
  createStrategy(platform: string): DeviceIdStrategy {
    if (platform === 'ios') return new IOSDeviceIdStrategy()
    if (platform === 'android') return new AndroidDeviceIdStrategy()
    return unknownPlatform
  },
}
