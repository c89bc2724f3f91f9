import type { VALUE_PROPOSITION_TYPES } from '../vocabulary'

export interface ValuePropositionSection {
  title: string
  description: string
  type: VALUE_PROPOSITION_TYPES | (string & {})
  'description-link'?: string
}

/** As configured: a section may be meant for some people only. */
export type ConfiguredSection = ValuePropositionSection & { userTypes?: string[] }

export const mapValuePropositionModalSections = (sections: ConfiguredSection[], userType: string) =>
  sections
    .filter(({ userTypes }) => !userTypes || userTypes.includes(userType))
    .map(({ userTypes: _, ...section }): ValuePropositionSection => section)
