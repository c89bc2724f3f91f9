// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { IdentityVerificationStep, IdentityVerificationStep as default } from './IdentityVerificationStep'
