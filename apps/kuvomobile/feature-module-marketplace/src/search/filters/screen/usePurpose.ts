import { useKuvoRoute } from '@kuvo/util-navigation'

/** Whether somebody looks around or narrows results that they have. */
export type Purpose = 'exploring' | 'refining'

export const usePurpose = () => useKuvoRoute<{ purpose?: Purpose } | undefined>().params?.purpose
