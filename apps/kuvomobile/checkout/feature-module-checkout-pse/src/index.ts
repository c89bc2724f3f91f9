// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { PseStep, PseStep as default } from './PseStep'
export { PseWebViewScreen } from './PseWebViewScreen'
