export const LEAD_NOT_FOUND_GQL_ERROR = 'Identification not found'
export const LEAD_NO_EMAIL_GQL_ERROR = 'Cannot return null for non-nullable field User.email.'

export class LeadNotFound extends Error {
  constructor() {
    super('Lead Not Found Error')
  }
}

export class LeadWithNoEmailError extends Error {
  constructor() {
    super('Lead With No Email Error')
  }
}
