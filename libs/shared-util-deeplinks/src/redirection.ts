import { Envs, Installation } from '@kuvo/util-environment'

export const REDIRECTION_URLS = {
  VTEX_PAYMENTS: Envs.VTEX_PAYMENTS_URL || 'UNDEFINED_URL',
  TYC_0_INTEREST: `${Envs.KUVO_DOMAIN}/tyc-0-interes`,
  PERSONAL_DATA_AUTHORIZATION: `${Envs.KUVO_DOMAIN}/pa`,
  PRIVACY_POLICY: `${Envs.KUVO_DOMAIN}/pp`,
  WOMPI_TERMS: Installation.WOMPI_TERMS_URL,
  ORIGINATION_URL: Envs.ORIGINATION_URL,
}

export const APPLICATION_ID_URL_PARAM = 'applicationId='
export const ASYNC_STORAGE_KEYS = { APPLICATION_ID: 'applicationId' } as const
export const DEFAULT_CLIENT_ID = 'unknown'
export const LOAN_ACCEPTANCE_V2_CO = 'loan-acceptance-v2-co'
