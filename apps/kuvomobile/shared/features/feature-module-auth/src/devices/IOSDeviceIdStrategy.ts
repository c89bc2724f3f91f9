import { Envs } from '@kuvo/util-environment'
import type { DeviceIdStrategy } from './DeviceIdStrategy'
import { readKeychainItem, writeKeychainItem } from './keychainItem'

/** Two first calls at once must not make two identifiers. */
let reading: Promise<string> | undefined

/** A random identifier, which the keychain keeps even when the app is removed. */
export class IOSDeviceIdStrategy implements DeviceIdStrategy {
  private readonly key = Envs.IOS_DEVICE_UUID_KEY

  getDeviceId() {
    reading ??= this.readOrMake().finally(() => {
      reading = undefined
    })
    return reading
  }

  private async readOrMake() {
    try {
      const stored = this.key && (await readKeychainItem(this.key))
      if (stored) return stored
      const deviceId = crypto.randomUUID()
      await this.storeDeviceId(deviceId)
      return deviceId
    } catch (error) {
      console.error('iOS Keychain operation failed:', error)
      return ''
    }
  }

  async storeDeviceId(deviceId: string) {
    if (!this.key) throw new Error('IOS_DEVICE_UUID_KEY is not defined')
    await writeKeychainItem(this.key, deviceId)
  }
}
