import type { AdvanceConfig } from '@kuvo/shared-feature-cash-advance'

export interface StepParams {
  amount: number
  apr: number
  fga: number
  maxTenure: number
  showBrebMethod: boolean
}

const numberIn = (value: unknown) => (typeof value === 'number' ? value : undefined)

/** What a trial works with, whatever it has been given. */
export const normalizeStepParams = (given: Record<string, unknown>, fallback?: AdvanceConfig | null): StepParams => ({
  amount: numberIn(given.selectedAmount) ?? 0,
  apr: numberIn(given.apr) ?? fallback?.apr ?? 0,
  fga: numberIn(given.fga) ?? fallback?.fga ?? 0,
  maxTenure: numberIn(given.maxTenure) ?? fallback?.maxTenure ?? 3,
  showBrebMethod: given.showBrebMethod !== false,
})
