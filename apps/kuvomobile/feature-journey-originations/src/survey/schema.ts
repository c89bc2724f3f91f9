import * as v from 'valibot'

const LEAST = 50_000
const MOST = 10_000_000

export const defaultValues = { amount: '' as number | '', monthlyPayment: '' }

/** The instalment only helps to imagine the amount. It isn't sent, and so nobody is held up by it. */
export const schema = (t: (key: 'form.amount.error') => string) => {
  const message = t('form.amount.error')
  return v.object({
    amount: v.pipe(v.number(message), v.minValue(LEAST, message), v.maxValue(MOST, message)),
    monthlyPayment: v.optional(v.string()),
  })
}
