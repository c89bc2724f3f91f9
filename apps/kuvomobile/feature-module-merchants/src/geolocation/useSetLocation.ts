import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { SET_GEOLOCATION } from '../gql-operations/mutations'
import type { Position } from '../state/geoSlice'

const unmeasured = { speed: 0, accuracy: 0, altitude: 0, heading: 0, altitudeAccuracy: 0 }

/** Tells the server where the phone is. Nothing does so unasked. */
export function useSetLocation() {
  const gqlClient = useApolloClient()
  const { mutateAsync, data, isPending, error } = useMutation({
    mutationFn: async (position: Position) => {
      const variables = { updateLocationInput: { ...position, ...unmeasured } }
      const failure = (said: string) => said || 'Error updating the location'
      return (await request(gqlClient, SET_GEOLOCATION, { variables, failure })).updateClientDeviceLocation
    },
  })
  return { executeUpdateLocation: mutateAsync, data, loading: isPending, error }
}
