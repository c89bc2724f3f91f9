// Ends a production build that lacks a setting, with a sentence that names it.
import { checkEnvironment } from '@kuvo/util-environment'

try {
  checkEnvironment(process.env)
} catch (error) {
  console.error((error as Error).message)
  process.exitCode = 1
}
