/** Within this feature. What others open stands in `@kuvo/util-navigation`. */
export const SamplesRoutes = {
  SAMPLES_LIST: 'SAMPLES_LIST',
  SAMPLES_NEW: 'SAMPLES_NEW',
} as const
