export interface DeviceIdStrategy {
  getDeviceId(): Promise<string>
  storeDeviceId(deviceId: string): Promise<void>
}
