/*
 * Cache keys for acquiring a financial product, with reference data grouped one level deeper than
 * the rest.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.FINANCIAL_PRODUCT_ACQUISITION]
/**
 * Parent of the three lists below, so that `referenceData.all()` reaches countries, economic
 * activities and occupations in one go, without touching a process.
 */
const referenceData = keys(all, 'reference-data')

export const financialProductAcquisitionCacheKeys = {
  all,
  referenceData: {
    ...referenceData,
    countries: keys(referenceData.all, 'countries'),
    economicActivities: keys(referenceData.all, 'economic-activities'),
    occupations: keys(referenceData.all, 'occupations'),
  },
  features: keys(all, 'features'),
  process: {
    ...keys(all, 'process', { detail: (processId: KeyPart) => [processId] }),
    // Beside "process", not under it.
    created: () => [...all(), 'process-created'],
  },
  clientIsActive: keys(all, 'client-is-active'),
  marketingPreferences: keys(all, 'marketplace-preferences'),
  personalDataTreatment: keys(all, 'personal-data-treatment'),
}
