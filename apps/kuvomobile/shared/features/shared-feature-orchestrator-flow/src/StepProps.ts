/** What the server says of a step beside the step's own fields. */
export interface FlowStepMetadata {
  /** One of `OrchestratorStepStatus`, or one that this app doesn't know yet. */
  status?: string
  /** Why, as a short text such as "credit-check-rejected". */
  statusReason?: string
  merchantSlug?: string
}

/** It comes from outside: any of a step's fields may be missing. */
export type StepPayload<Fields extends object = object> = Partial<Fields> & { flowStepMetadata?: FlowStepMetadata }

/** What every step's screen gets. */
export interface StepProps<Fields extends object = object> {
  payload: StepPayload<Fields>
  processId: string
  /** The bearer token of the moment. */
  token: string
}
