import { Introduction } from '@kuvo/shared-feature-introduction'
import { AuthenticatedAssets } from './config/assets'

const { Onboard01, Onboard02, Onboard03 } = AuthenticatedAssets

export const Onboarding = () => (
  <Introduction namespace="feature-journey-authenticated-cf" pictures={[Onboard01, Onboard02, Onboard03]} />
)
