import { useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { setUserPassword } from '../data/setUserPassword'
import { notePassword } from '../session/rememberedUser'

/** Sets the password of whoever is logged in. */
export function useCreateUserPasswordMutation() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: async (password: string) => {
      const answer = await setUserPassword({ gqlClient, password })
      if (!answer?.setUserPassword.success) throw new Error('Error setting user password')
      await notePassword()
    },
  })
}
