import { YieldsBanner } from './YieldsBanner'
import { YieldsInfo } from './YieldsInfo'

/** The ways into the earnings that stand on the savings page. */
export const Components = { YieldsInfo, YieldsBanner }
