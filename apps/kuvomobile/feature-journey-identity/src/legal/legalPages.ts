import { POLICY_LINKS } from './POLICY_LINKS'

/** An address that came as a parameter is shown only when it is one of ours. */
export const toLegalPage = (uri?: string) =>
  Object.values(POLICY_LINKS).find((address) => address && address === uri) ?? ''
