import { Address } from './address/Address'
import { CardAddress } from './address/CardAddress'
import { DataTreatment } from './requirements/DataTreatment'
import { RequirementsList } from './requirements/RequirementsList'
import { Loading } from './status/Loading'
import { Status } from './status/Status'
import { CardCreationKnowledge } from './steps/CardCreationKnowledge'
import { EconomicInformation } from './steps/EconomicInformation'
import { ForeignAccount } from './steps/ForeignAccount'
import { HardIdentityVerification, SoftIdentityVerification } from './steps/identitySteps'
import { Pep } from './steps/Pep'
import { PersonalInformationConfirmation } from './steps/PersonalInformationConfirmation'
import { PersonalInformationSharing } from './steps/PersonalInformationSharing'
import { TermsAndConditions } from './steps/TermsAndConditions'
import { OnboardingSplash } from './welcome/OnboardingSplash'
import { ProductInformation } from './welcome/ProductInformation'

/** Every screen of the opening; each is evaluated when it is first shown. */
export const Screens = {
  get Address() {
    return Address
  },
  get EconomicInformation() {
    return EconomicInformation
  },
  get ForeignAccount() {
    return ForeignAccount
  },
  get HardIdentityVerification() {
    return HardIdentityVerification
  },
  get Loading() {
    return Loading
  },
  get OnboardingSplash() {
    return OnboardingSplash
  },
  get Pep() {
    return Pep
  },
  get PersonalInformationConfirmation() {
    return PersonalInformationConfirmation
  },
  get PersonalInformationSharing() {
    return PersonalInformationSharing
  },
  get ProductInformation() {
    return ProductInformation
  },
  get RequirementsList() {
    return RequirementsList
  },
  get SoftIdentityVerification() {
    return SoftIdentityVerification
  },
  get DataTreatment() {
    return DataTreatment
  },
  get Status() {
    return Status
  },
  get CardCreationKnowledge() {
    return CardCreationKnowledge
  },
  get CardAddress() {
    return CardAddress
  },
  get TermsAndConditions() {
    return TermsAndConditions
  },
}
