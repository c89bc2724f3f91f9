import type { CodegenConfig } from '@graphql-codegen/cli'
import { failOnFaults, preset } from './scripts/documents.ts'

export default {
  schema: 'apps/sandbox/src/**/schema.graphql',
  generates: { 'libs/shared-bff-util-documents/src/generated/': { preset } },
  // All valid documents are written before a broken one fails the run.
  hooks: { afterAllFileWrite: failOnFaults, onError: (message) => console.error(message) },
} satisfies CodegenConfig
