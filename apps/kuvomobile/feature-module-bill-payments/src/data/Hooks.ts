import {
  useGetBillTopUpOperation,
  useGetRecentTopUpPayments,
  useGetTopUpByCompany,
  useGetTopUpCreditSummary,
  useGetTopUps,
} from './queries'
import { useCreateTopUpPayment } from './useCreateTopUpPayment'

export const Hooks = {
  useCreateTopUpPayment,
  useGetBillTopUpOperation,
  useGetRecentTopUpPayments,
  useGetTopUpByCompany,
  useGetTopUpCreditSummary,
  useGetTopUps,
}
