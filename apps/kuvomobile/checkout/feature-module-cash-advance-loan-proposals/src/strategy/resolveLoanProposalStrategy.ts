import { fakeDoorStrategy } from './fakeDoorStrategy'
import { pilotStrategy } from './pilotStrategy'

export const resolveLoanProposalStrategy = (isPilot: boolean) => (isPilot ? pilotStrategy : fakeDoorStrategy)
