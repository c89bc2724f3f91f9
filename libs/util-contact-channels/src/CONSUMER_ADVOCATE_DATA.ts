import { Contacts } from '@kuvo/util-environment'

/** The financial consumer's ombudsman. */
export const CONSUMER_ADVOCATE_DATA = {
  principal: { name: Contacts.OMBUDSMAN_PRINCIPAL, title: 'Defensora Principal' },
  deputy: { name: Contacts.OMBUDSMAN_DEPUTY, title: 'Defensora Suplente' },
  contact: {
    address: Contacts.OMBUDSMAN_ADDRESS,
    phone: Contacts.OMBUDSMAN_PHONE,
    email: Contacts.OMBUDSMAN_EMAIL,
    website: Contacts.OMBUDSMAN_WEBSITE,
  },
  schedule: { hours: 'Lunes a Viernes de 8:00 a.m. - 12:00 p.m. y de 2:00 p.m. - 5:00 p.m.' },
}
