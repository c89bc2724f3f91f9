import { advanceSteps } from './advanceSteps'
import { purchaseSteps } from './purchaseSteps'
import type { StepsMap } from './types'

export const stepsMap: StepsMap = { ...purchaseSteps, ...advanceSteps }
