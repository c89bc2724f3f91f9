import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type { ListMunicipalitiesInput, ListNeighborhoodsInput } from '@kuvo/shared-bff-util-documents'
import {
  ADD_SHIPPING_ADDRESS_MUTATION,
  DELETE_SHIPPING_ADDRESS_MUTATION,
  SELECT_SHIPPING_ADDRESS_MUTATION,
  UPDATE_SHIPPING_ADDRESS_MUTATION,
} from './mutations'
import {
  GET_LIST_DEPARTMENTS_QUERY,
  GET_LIST_MUNICIPALITIES_QUERY,
  GET_LIST_NEIGHBORHOODS_QUERY,
  GET_LIST_STREET_PRINCIPAL_TYPES_QUERY,
  GET_SHIPPING_ADDRESSES_QUERY,
} from './queries'
import { asText, reported } from './reported'
import { SessionMonitorEvent } from './SessionMonitorEvent'
import type { ChangedAddress, NewAddress, WithClient } from './types'
import { failure } from './vocabulary'

export const getShippingAddresses = ({ gqlClient }: { gqlClient: GqlClient }) =>
  reported({ action: SessionMonitorEvent.GET_SHIPPING_ADDRESSES, extra: {} }, async () => {
    const data = await request(gqlClient, GET_SHIPPING_ADDRESSES_QUERY, { failure, partial: true })
    return { addresses: data.getShippingAddresses?.addresses ?? [] }
  })

type Addition = WithClient<{ address: NewAddress; idempotencyKey: string }>

export const addShippingAddress = ({ gqlClient, address, idempotencyKey }: Addition) =>
  reported(
    { action: SessionMonitorEvent.ADD_SHIPPING_ADDRESS, extra: asText('address', address), log: 'addShippingAddress' },
    async () => {
      const options = { variables: { addShippingAddressInput: { address } }, idempotencyKey, failure, partial: true }
      const data = await request(gqlClient, ADD_SHIPPING_ADDRESS_MUTATION, options)
      return { addresses: data.addShippingAddress?.addresses ?? [] }
    },
  )

export const updateShippingAddress = ({ gqlClient, address }: WithClient<{ address: ChangedAddress }>) =>
  reported(
    {
      action: SessionMonitorEvent.UPDATE_SHIPPING_ADDRESS,
      extra: asText('address', address),
      log: 'updateShippingAddress',
    },
    async () => {
      const variables = { updateShippingAddressInput: address }
      await request(gqlClient, UPDATE_SHIPPING_ADDRESS_MUTATION, { variables, failure, partial: true })
    },
  )

type Named = WithClient<{ addressId: string }>

export const selectShippingAddress = ({ gqlClient, addressId }: Named) =>
  reported({ action: SessionMonitorEvent.SELECT_SHIPPING_ADDRESS, extra: { addressId } }, async () => {
    const variables = { selectShippingAddressInput: { addressId, isSelected: true } }
    const data = await request(gqlClient, SELECT_SHIPPING_ADDRESS_MUTATION, { variables, failure, partial: true })
    const addresses = data.selectShippingAddress?.addresses
    if (!addresses) throw new Error('Failed to select shipping address.')
    return { addresses }
  })

/** `success` holds the addresses that are left. */
export const deleteShippingAddress = ({ gqlClient, addressId }: Named) =>
  reported({ action: SessionMonitorEvent.DELETE_SHIPPING_ADDRESS, extra: { addressId } }, async () => {
    const variables = { deleteShippingAddressInput: { addressId } }
    const data = await request(gqlClient, DELETE_SHIPPING_ADDRESS_MUTATION, { variables, failure, partial: true })
    const success = data.deleteShippingAddress?.addresses
    if (!success) throw new Error('Failed to delete shipping address.')
    return { success }
  })

export const getListDepartments = ({ gqlClient }: { gqlClient: GqlClient }) =>
  reported({ action: SessionMonitorEvent.GET_LIST_DEPARTMENTS, extra: {} }, async () => {
    const data = await request(gqlClient, GET_LIST_DEPARTMENTS_QUERY, { failure, partial: true })
    return { departments: data.listDepartments?.departments ?? [] }
  })

export const getListMunicipalities = ({ gqlClient, input }: WithClient<{ input: ListMunicipalitiesInput }>) =>
  reported({ action: SessionMonitorEvent.GET_LIST_MUNICIPALITIES, extra: asText('input', input) }, async () => {
    const data = await request(gqlClient, GET_LIST_MUNICIPALITIES_QUERY, {
      variables: { input },
      failure,
      partial: true,
    })
    return { municipalities: data.listMunicipalities?.municipalities ?? [] }
  })

export const getListNeighborhoods = ({ gqlClient, input }: WithClient<{ input: ListNeighborhoodsInput }>) =>
  reported({ action: SessionMonitorEvent.GET_LIST_NEIGHBORHOODS, extra: asText('input', input) }, async () => {
    const data = await request(gqlClient, GET_LIST_NEIGHBORHOODS_QUERY, {
      variables: { input },
      failure,
      partial: true,
    })
    return { neighborhoods: data.listNeighborhoods?.neighborhoods ?? [] }
  })

export const getListStreetPrincipalTypes = ({ gqlClient }: { gqlClient: GqlClient }) =>
  reported({ action: SessionMonitorEvent.GET_LIST_STREET_PRINCIPAL_TYPES, extra: {} }, async () => {
    const data = await request(gqlClient, GET_LIST_STREET_PRINCIPAL_TYPES_QUERY, { failure, partial: true })
    return { streetPrincipalTypes: data.listStreetPrincipalTypes?.streetPrincipalTypes ?? [] }
  })
