import { useKuvoRoute } from '@kuvo/util-navigation'

/** Whether somebody looks around or narrows results that they have. A link may say anything. */
export function usePurpose() {
  const purpose = useKuvoRoute<{ purpose?: string } | undefined>().params?.purpose
  return purpose === 'exploring' || purpose === 'refining' ? purpose : undefined
}
