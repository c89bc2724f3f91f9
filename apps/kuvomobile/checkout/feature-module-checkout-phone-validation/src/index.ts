// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export {
  PhoneValidationStage,
  PhoneValidationStage as default,
  type PhoneValidationStagePayload,
} from './PhoneValidationStage'
