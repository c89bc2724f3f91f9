/*
 * Gathers the module's adapters, GraphQL documents, hooks, components and constants into one
 * object per kind, which index.ts passes on, so importers reach them by group and key.
 */
import { LOADING_STAGES } from './application/LOADING_STAGES'
import { useHasLeftApplication } from './application/leftApplication'
import { useCreatePreapproval } from './application/useCreatePreapproval'
import { RequestCreditBanner } from './banners/RequestCreditBanner'
import { ResumePAPProcess } from './banners/ResumePAPProcess'
import { useApplicationBanner } from './banners/useApplicationBanner'
import { CreateApplicationMutation } from './data/adapters'
import { CREATE_APPLICATION_MUTATION } from './data/documents'

/**
 * The keys come from the imported names by shorthand, so renaming an import here renames the key
 * for callers too.
 */
export const OriginationsModuleAdapters = { CreateApplicationMutation }
export const OriginationsModuleGqlOperations = { CREATE_APPLICATION_MUTATION }
export const OriginationsModuleHooks = {
  useApplicationBanner,
  useCreatePreapproval,
  useHasLeftApplication,
}
export const OriginationsModuleComponents = { RequestCreditBanner, ResumePAPProcess }
export const OriginationsModuleConstants = { LOADING_STAGES }
