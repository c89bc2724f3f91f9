/** Why somebody leaves, in the order in which the survey lists it. */
export const ABANDONING_REASON = {
  NOT_CONFIDENCE: 'not-confidence',
  NOT_UNDERSTAND: 'not-understand',
  NO_DOCUMENT: 'no-document',
  OTHER: 'other',
} as const
export type AbandoningReason = (typeof ABANDONING_REASON)[keyof typeof ABANDONING_REASON]

export const ABANDONING_SURVEY_STEPS = { FIRST: 'first', SECOND: 'second' } as const
