import { useHandleSecureSession } from './useHandleSecureSession'

export function SecureSessionManager({ idleTimeoutMinutes }: { idleTimeoutMinutes: number }) {
  useHandleSecureSession(idleTimeoutMinutes)
  return null
}
