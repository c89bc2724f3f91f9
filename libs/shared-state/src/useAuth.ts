import { useSelector } from 'react-redux'
import type { AuthState } from './slices/auth'

export const useAuth = () => useSelector((state: { auth: AuthState }) => state.auth)
