/*
 * Gathers the screens of the settings feature in one object, keyed by the name each component is
 * imported under. Every entry is a getter, so an import is read when its property is accessed and
 * not when the object is built. Where Metro inlines requires, that first read is also what loads
 * the module. Adding a screen therefore takes an import and a getter, not a plain property.
 */
import { RecurrentBusinesses } from './businesses/RecurrentBusinesses'
import { Incomes, Outcomes } from './declared/declaredAmounts'
import { AccountCertificate } from './documents/AccountCertificate'
import { DocumentSent } from './documents/DocumentSent'
import { Statements } from './documents/Statements'
import { AnnualCostReport, TaxCertificate } from './documents/yearly'
import { MarkGmfAccount } from './gmf/MarkGmfAccount'
import { LimitsCancelConfirmation } from './limits/LimitsCancelConfirmation'
import { LimitsConfirmation } from './limits/LimitsConfirmation'
import { LimitsLoader } from './limits/LimitsLoader'
import { LimitsMain } from './limits/LimitsMain'
import { LimitsResult } from './limits/LimitsResult'
import { Documents } from './menus/Documents'
import { Legal } from './menus/Legal'
import { Security } from './menus/Security'
import { Settings } from './menus/Settings'
import { ChangeStatusAccount } from './status/ChangeStatusAccount'
import { ChangeStatusAccountFeedback } from './status/ChangeStatusAccountFeedback'
import { CloseAccount } from './status/CloseAccount'
import { CloseAccountFeedback } from './status/CloseAccountFeedback'
import { ConsumerAdvocate } from './support/ConsumerAdvocate'
import { CustomerService } from './support/CustomerService'
import { PersonalData, PrivacyPolicy, SavingAccountRules, Superintendencia } from './support/legalPages'
import { PersonalInfo } from './support/PersonalInfo'

/** Each is evaluated when it is first opened. */
export const Screens = {
  // Spreading this object or listing its values runs all the getters at once and gives up the
  // delay; pass the object itself around and read single properties. There are no setters, so an
  // entry can't be replaced by assignment.
  get AccountCertificate() {
    return AccountCertificate
  },
  // Shares its module with TaxCertificate, so loading either one evaluates the code of both.
  get AnnualCostReport() {
    return AnnualCostReport
  },
  get ConsumerAdvocate() {
    return ConsumerAdvocate
  },
  get CustomerService() {
    return CustomerService
  },
  get DocumentSent() {
    return DocumentSent
  },
  get Documents() {
    return Documents
  },
  // Comes from the same module as Outcomes, and the two are loaded together.
  get Incomes() {
    return Incomes
  },
  get Legal() {
    return Legal
  },
  get MarkGmfAccount() {
    return MarkGmfAccount
  },
  get Outcomes() {
    return Outcomes
  },
  // One of four pages from the same module, with PrivacyPolicy, SavingAccountRules and
  // Superintendencia. PersonalInfo, despite the similar name, has a module of its own.
  get PersonalData() {
    return PersonalData
  },
  get PersonalInfo() {
    return PersonalInfo
  },
  get PrivacyPolicy() {
    return PrivacyPolicy
  },
  get RecurrentBusinesses() {
    return RecurrentBusinesses
  },
  get SavingAccountRules() {
    return SavingAccountRules
  },
  get Security() {
    return Security
  },
  get Settings() {
    return Settings
  },
  get Statements() {
    return Statements
  },
  get Superintendencia() {
    return Superintendencia
  },
  get ChangeStatusAccount() {
    return ChangeStatusAccount
  },
  get ChangeStatusAccountFeedback() {
    return ChangeStatusAccountFeedback
  },
  get CloseAccount() {
    return CloseAccount
  },
  get CloseAccountFeedback() {
    return CloseAccountFeedback
  },
  get TaxCertificate() {
    return TaxCertificate
  },
  get LimitsMain() {
    return LimitsMain
  },
  get LimitsConfirmation() {
    return LimitsConfirmation
  },
  get LimitsResult() {
    return LimitsResult
  },
  get LimitsLoader() {
    return LimitsLoader
  },
  get LimitsCancelConfirmation() {
    return LimitsCancelConfirmation
  },
}
