import {
  ConfirmNationalIdentificationExpedition,
  UpdatePersonalInformationMutation,
  ValidateBasicIdentity,
} from '../data/adapters'
import {
  FEATURE_MODULE_ORIGINATIONS_UPDATE_CONFIRM_NATIONAL_IDENTIFICATION_EXPEDITION_KEY,
  FEATURE_MODULE_ORIGINATIONS_UPDATE_UPDATE_PERSONAL_INFORMATION_KEY,
  FEATURE_MODULE_ORIGINATIONS_UPDATE_VALIDATE_BASIC_IDENTITY_KEY,
} from '../data/keys'
import { useStageMutation } from '../data/useStageMutation'
import { type DateValue, toIsoDate } from './dates'

export interface PersonalInformation {
  gender: string
  birthDate: DateValue
}

export const usePersonalInformation = () =>
  useStageMutation<PersonalInformation>(
    FEATURE_MODULE_ORIGINATIONS_UPDATE_UPDATE_PERSONAL_INFORMATION_KEY,
    ({ gender, birthDate }, application) =>
      UpdatePersonalInformationMutation({ ...application, gender, birthday: toIsoDate(birthDate) }),
  )

export const useExpeditionDate = () =>
  useStageMutation<DateValue>(
    FEATURE_MODULE_ORIGINATIONS_UPDATE_CONFIRM_NATIONAL_IDENTIFICATION_EXPEDITION_KEY,
    (date, application) =>
      ConfirmNationalIdentificationExpedition({
        ...application,
        nationalIdentificationExpeditionDate: toIsoDate(date),
      }),
  )

export const useBasicIdentity = () =>
  useStageMutation<{ expeditionDate: DateValue; firstLastName: string }>(
    FEATURE_MODULE_ORIGINATIONS_UPDATE_VALIDATE_BASIC_IDENTITY_KEY,
    ({ expeditionDate, firstLastName }, application) =>
      ValidateBasicIdentity({
        ...application,
        nationalIdentificationExpeditionDate: toIsoDate(expeditionDate),
        firstLastName: firstLastName.trim(),
      }),
  )
