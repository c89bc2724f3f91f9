// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { Introduction } from './Introduction'
export { OnboardingContext, useOnboarding, useOnboardingContext } from './OnboardingContext'
export { wallet } from './pictures'
