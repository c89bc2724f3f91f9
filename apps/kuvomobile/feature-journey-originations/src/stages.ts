import { DeviceInformationStage } from './device/DeviceInformationStage'
import { AlreadyApplicationInCourse } from './endings/AlreadyApplicationInCourse'
import { RejectedStage } from './endings/RejectedStage'
import { IdvStage } from './identity/IdvStage'
import { BasicIdentityCo } from './personal/BasicIdentityCo'
import { IdExpeditionDate } from './personal/IdExpeditionDate'
import { PersonalInformationStage } from './personal/PersonalInformationStage'
import { ValidateInformation } from './personal/ValidateInformation'
import { PrivacyPolicyStage } from './privacy/PrivacyPolicyStage'
import {
  PreApprovalSummaryCupo,
  PreApprovalSummaryIntro,
  PreApprovalSummarySld,
  PreApprovalSummaryZuveri,
} from './summary/PreApprovalSummary'
import { PreApprovalSurveyStage } from './survey/PreApprovalSurveyStage'

export const ORIGINATIONS_STAGES = {
  IDV: 'Idv',
  DEVICE_INFORMATION_CO: 'DeviceInformationCo',
  PERSONAL_INFORMATION_CO: 'PersonalInformationCo',
  ID_EXPEDITION_DATE_CO: 'IdExpeditionDateCo',
  PERSONAL_INFORMATION_VALIDATION: 'PersonalInformationValidation',
  BASIC_IDENTITY_CO: 'BasicIdentityCo',
  PRE_APPROVAL_SUMMARY_INTRO: 'PreApprovalSummaryIntro',
  PRE_APPROVAL_SUMMARY_CUPO: 'PreApprovalSummaryCupo',
  PRE_APPROVAL_SUMMARY_ZUVERI: 'PreApprovalSummaryZuveri',
  PRE_APPROVAL_SUMMARY_SLD: 'PreApprovalSummarySld',
  PRE_APPROVAL_SURVEY_CO: 'PreApprovalSurveyCo',
  PRIVACY_POLICY_CO: 'PrivacyPolicyCo',
  LOAN_INFORMATION: 'LoanInformation',
  REJECTED_CO: 'RejectedCo',
} as const

/** What shows each of the server's stages; "LoanInformation" has nothing to show. */
export const OriginationsStages = {
  [ORIGINATIONS_STAGES.IDV]: IdvStage,
  [ORIGINATIONS_STAGES.DEVICE_INFORMATION_CO]: DeviceInformationStage,
  [ORIGINATIONS_STAGES.PERSONAL_INFORMATION_CO]: PersonalInformationStage,
  [ORIGINATIONS_STAGES.ID_EXPEDITION_DATE_CO]: IdExpeditionDate,
  [ORIGINATIONS_STAGES.PERSONAL_INFORMATION_VALIDATION]: ValidateInformation,
  [ORIGINATIONS_STAGES.BASIC_IDENTITY_CO]: BasicIdentityCo,
  [ORIGINATIONS_STAGES.PRE_APPROVAL_SUMMARY_INTRO]: PreApprovalSummaryIntro,
  [ORIGINATIONS_STAGES.PRE_APPROVAL_SUMMARY_CUPO]: PreApprovalSummaryCupo,
  [ORIGINATIONS_STAGES.PRE_APPROVAL_SUMMARY_ZUVERI]: PreApprovalSummaryZuveri,
  [ORIGINATIONS_STAGES.PRE_APPROVAL_SUMMARY_SLD]: PreApprovalSummarySld,
  [ORIGINATIONS_STAGES.PRE_APPROVAL_SURVEY_CO]: PreApprovalSurveyStage,
  [ORIGINATIONS_STAGES.PRIVACY_POLICY_CO]: PrivacyPolicyStage,
  [ORIGINATIONS_STAGES.REJECTED_CO]: RejectedStage,
}

export const OriginationsScreens = { AlreadyApplicationInCourse }
