import { Envs } from '@kuvo/util-environment'
import { getAndroidId } from 'expo-application'
import { v5 } from 'uuid'
import type { DeviceIdStrategy } from './DeviceIdStrategy'
import { writeKeychainItem } from './keychainItem'

/** Made from the phone's own id: the same phone always gives the same identifier. */
export class AndroidDeviceIdStrategy implements DeviceIdStrategy {
  private readonly key = Envs.ANDROID_DEVICE_UUID_KEY
  private readonly namespace = Envs.ANDROID_UUID_NAMESPACE

  async getDeviceId() {
    if (!this.namespace) throw new Error('UUID_NAMESPACE is not defined')
    try {
      return v5(getAndroidId(), this.namespace)
    } catch (error) {
      console.error('Failed to get Android device id', error)
      throw error
    }
  }

  async storeDeviceId(deviceId: string) {
    if (!this.key) throw new Error('ANDROID_DEVICE_UUID_KEY is not defined')
    await writeKeychainItem(this.key, deviceId)
  }
}
