import { formatCurrency } from '@kuvo/currency-util-format'

/** A missing amount counts as 0: draw nothing where nothing is known. */
export const formatAmount = (amount?: number | null) => formatCurrency(amount ?? 0)

const months = ['Ene', 'Feb', 'Mar', 'Abr', 'May', 'Jun', 'Jul', 'Ago', 'Sep', 'Oct', 'Nov', 'Dic']

/** Empty for a text that is no date. */
function read(date: string | null | undefined, write: (date: Date) => string) {
  const moment = new Date(date ?? '')
  return Number.isNaN(moment.getTime()) ? '' : write(moment)
}

/** "5 de Mar de 2025". A payment date is a day, and has no time zone. */
export const formatPaymentDate = (date: string | null | undefined) =>
  read(date, (day) => `${day.getUTCDate()} de ${months[day.getUTCMonth()]} de ${day.getUTCFullYear()}`)

const twoDigits = (number: number) => String(number).padStart(2, '0')

/** "05 mar - 14:07", by the phone's own clock. */
export const formatDateTime = (date: string | null | undefined) =>
  read(date, (moment) => {
    const day = `${twoDigits(moment.getDate())} ${months[moment.getMonth()]?.toLowerCase()}`
    return `${day} - ${twoDigits(moment.getHours())}:${twoDigits(moment.getMinutes())}`
  })

/** "310 456 4821" */
export const formatPhone = (phone: string) => phone.replace(/^(\d{3})(\d{3})(\d{4})$/, '$1 $2 $3')
