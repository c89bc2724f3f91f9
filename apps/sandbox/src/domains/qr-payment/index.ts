import type { Domain } from '../../core/domain.ts'
import { refusal } from '../../core/errors.ts'
import { bankHostOf } from '../quick-pay/bank.ts'
import { beginPurchase, isOver } from '../quick-pay/road.ts'
import { readCharge } from './codes.ts'
import { tillPage } from './tillPage.ts'

/** Payments at a shop's till, by a code that its customer scans. */
export default {
  resolvers: {
    Mutation: {
      submitQrPayload: (_, { input: { qrPayload } }, { person, headers }) => {
        const charge = readCharge(qrPayload)
        const { process } = charge
        const isPaid = process?.step === 'APPLICATION_APPROVED'
        const isTaken = process && !isOver(process) && process.owner !== person
        // What a till asks for is paid once, by one customer.
        if (isPaid || isTaken) throw refusal('QR_EXPIRED', 'The code has been used')
        if (!process || isOver(process)) {
          const { store, amount } = charge
          charge.process = beginPurchase(person, { store, amount, parcels: [], host: bankHostOf(headers.get('host')) })
        }
        return { applicationId: charge.process?.id, qrTransactionId: charge.id }
      },
    },
  },
  routes: tillPage,
} satisfies Domain
