import { BenefitSurveyModal, BenefitsCarousel } from '@kuvo/feature-module-benefits'
import { PaymentsScreenTabTitle } from '@kuvo/feature-module-repayment'
import { BigCupo } from './credit-line/BigCupo'
import { CupoCelebrationBanner } from './credit-line/CupoCelebrationBanner'
import { HomeSasCard } from './home/HomeSasCard'
import { MiniCupoHeader } from './home/MiniCupoHeader'
import { MiniLending } from './home/mini-lending/MiniLending'
import { MiniRepay } from './home/mini-repay/MiniRepay'
import { CupoCommunication } from './notices/CupoCommunication'
import { ErrorStatusCards } from './widgets/ErrorStatusCards'
import { InfoCupoModal } from './widgets/InfoCupoModal'
import { ZuveriCreditInfoModal } from './widgets/ZuveriCreditInfoModal'

/** What lending gives to the homes, each read when it is first drawn. */
export const LendingModuleComponents = {
  get BenefitSurveyModal() {
    return BenefitSurveyModal
  },
  get BenefitsCarousel() {
    return BenefitsCarousel
  },
  get BigCupo() {
    return BigCupo
  },
  get CupoCelebrationBanner() {
    return CupoCelebrationBanner
  },
  get CupoCommunication() {
    return CupoCommunication
  },
  get ErrorStatusCards() {
    return ErrorStatusCards
  },
  get InfoCupoModal() {
    return InfoCupoModal
  },
  get ZuveriCreditInfoModal() {
    return ZuveriCreditInfoModal
  },
  get PaymentsScreenTabTitle() {
    return PaymentsScreenTabTitle
  },
  get MiniRepay() {
    return MiniRepay
  },
  get MiniLending() {
    return MiniLending
  },
  get MiniCupoHeader() {
    return MiniCupoHeader
  },
  get HomeSasCard() {
    return HomeSasCard
  },
}
