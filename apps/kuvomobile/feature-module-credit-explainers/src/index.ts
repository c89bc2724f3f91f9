// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { EducationalBanner } from './EducationalBanner'
