import { valibotResolver } from '@hookform/resolvers/valibot'
import { useForm } from 'react-hook-form'
import { nonEmpty, object, pipe, string } from 'valibot'
import { useClosesLogin, useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useResetUserPassword } from '../reset/useResetUserPassword'

/** The field’s own words say what an empty one lacks. */
const SCHEMA = object({ password: pipe(string(), nonEmpty('')) })
const DEFAULT_VALUES = { password: '' }

/** The password of the person whose id the login knows. */
export function usePasswordEntry() {
  const { nationalIdInfo, loginWithPassword, isLoading } = useNationalIdLoginContext()
  useClosesLogin()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  const { control, handleSubmit, setError } = useForm({
    defaultValues: DEFAULT_VALUES,
    resolver: valibotResolver(SCHEMA),
  })

  const logIn = handleSubmit(async ({ password }) => {
    if (isLoading) return
    const { message } = await loginWithPassword({ username: nationalIdInfo?.nationalIdNumber ?? '', password })
    if (message) setError('password', { message })
  })
  return { control, isLoading, isResetting, handleLogin: () => void logIn(), handleResetPassword }
}
