import { BiometricsActivationBanner } from './components/BiometricsActivationBanner'
import { DeviceEnrollmentActivationBanner } from './components/DeviceEnrollmentActivationBanner'
import { Header } from './components/Header'
import { UnstableConnectionState } from './components/UnstableConnectionState'

export const AuthModuleComponents = {
  get BiometricsActivationBanner() {
    return BiometricsActivationBanner
  },
  get DeviceEnrollmentActivationBanner() {
    return DeviceEnrollmentActivationBanner
  },
  get Header() {
    return Header
  },
  get UnstableConnectionState() {
    return UnstableConnectionState
  },
}
