import { request, settleOpen, useApolloClient, useIdempotencyKey } from '@kuvo/data-access-graphql'
import { type GetWompiNequiTokenStatusInput, gql } from '@kuvo/shared-bff-util-documents'
import { type Patience, useEndlessPolling } from '../../data/usePolling'

export const GET_WOMPI_NEQUI_CONFIG = gql(`
  query getWompiNequiConfig {
    getWompiNequiConfig {
      presignedAcceptance {
        permalink
      }
    }
  }
`)
export const GET_AVAILABLE_WOMPI_NEQUI_TOKEN = gql(`
  query getAvailableWompiNequiToken {
    getAvailableWompiNequiToken {
      reference
    }
  }
`)
export const CREATE_WOMPI_NEQUI_TOKEN = gql(`
  mutation createWompiNequiToken {
    createWompiNequiToken {
      reference
    }
  }
`)
export const GET_WOMPI_NEQUI_TOKEN_STATUS = gql(`
  query getWompiNequiTokenStatus($getWompiNequiTokenStatusInput: GetWompiNequiTokenStatusInput!) {
    getWompiNequiTokenStatus(getWompiNequiTokenStatusInput: $getWompiNequiTokenStatusInput) {
      reference
      status
    }
  }
`)
export const DISABLE_WOMPI_NEQUI_TOKEN = gql(`
  mutation disableWompiNequiToken($disableWompiNequiTokenInput: DisableWompiNequiTokenInput!) {
    disableWompiNequiToken(disableWompiNequiTokenInput: $disableWompiNequiTokenInput) {
      success
    }
  }
`)

export const NequiSubscriptionStatus = {
  PENDING: 'PENDING',
  APPROVED: 'APPROVED',
  DECLINED: 'DECLINED',
  AVAILABLE: 'AVAILABLE',
  ERROR: 'ERROR',
} as const

/** The page with the payment gateway's terms. */
export function useWompiNequiConfig() {
  const gqlClient = useApolloClient()
  return {
    getWompiNequiConfig: async () =>
      (await request(gqlClient, GET_WOMPI_NEQUI_CONFIG, { failure: 'Error getting wompi nequi config' }))
        .getWompiNequiConfig,
  }
}

const LINK = 'nequi-wallet'

/** The link between the credit line and a person's Nequi wallet. */
export function useWompiTokens() {
  const gqlClient = useApolloClient()
  const { send } = useIdempotencyKey<'link'>(LINK)
  return {
    async getAvailableWompiNequiToken() {
      const { getAvailableWompiNequiToken: wallet } = await request(gqlClient, GET_AVAILABLE_WOMPI_NEQUI_TOKEN, {
        failure: 'Error getting the Nequi wallet',
      })
      // This link has come about, though its answer may be lost: whoever ends it can ask for another.
      if (wallet.reference) await settleOpen(LINK)
      return wallet
    },

    /** Asks the wallet for its consent. */
    createWompiNequiToken: () =>
      send('link', async (idempotencyKey) => {
        const options = { failure: 'Error linking the Nequi wallet', idempotencyKey }
        return (await request(gqlClient, CREATE_WOMPI_NEQUI_TOKEN, options)).createWompiNequiToken
      }),

    async disableWompiNequiToken(reference: string) {
      const { disableWompiNequiToken } = await request(gqlClient, DISABLE_WOMPI_NEQUI_TOKEN, {
        variables: { disableWompiNequiTokenInput: { reference } },
        failure: 'Error unlinking the Nequi wallet',
      })
      if (!disableWompiNequiToken.success) throw new Error('The Nequi wallet is still linked')
    },
  }
}

export function useWompiNequiTokenStatusPolling(
  getWompiNequiTokenStatusInput: GetWompiNequiTokenStatusInput,
  patience?: Patience,
) {
  const gqlClient = useApolloClient()
  const { error, data, stopPolling } = useEndlessPolling(
    async () =>
      (
        await request(gqlClient, GET_WOMPI_NEQUI_TOKEN_STATUS, {
          variables: { getWompiNequiTokenStatusInput },
          failure: 'Error getting the status of the Nequi wallet',
          partial: true,
        })
      ).getWompiNequiTokenStatus,
    2000,
    patience,
  )
  return { error, data, stopPolling }
}
