// What is generated has no names to list here.
export * from './generated/documents'
export * from './generated/enumerations'
export type * from './generated/types'
export { gql } from './gql'
