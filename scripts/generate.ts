// Writes what the code is typed and built with: the texts by namespace, and the GraphQL documents with their types.
import { runStep } from './steps.ts'

process.exitCode = runStep('generate')
