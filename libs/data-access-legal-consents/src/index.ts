export { GET_LEGAL_CONSENTS_QUERY, REGISTER_LEGAL_CONSENTS_MUTATION } from './documents'
export { RegisterLegalConsents } from './RegisterLegalConsents'
