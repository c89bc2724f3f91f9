import type { StepProps } from '@kuvo/shared-feature-orchestrator-flow'
import type { ComponentType } from 'react'

/** `read` as of a `lazyScreen`. */
export type StepScreen = ComponentType<StepProps> & { read?: () => Promise<boolean> }

/** One screen for each name that the server's messages carry, read at its first visit. */
export type StepsMap = Record<string, StepScreen>
