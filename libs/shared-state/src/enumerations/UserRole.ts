export const UserRole = {
  CLIENT_USER: 'CLIENT_USER',
  PREAPPROVED_USER: 'PREAPPROVED_USER',
  GUEST_USER: 'GUEST_USER',
  LEAD: 'LEAD',
} as const
export type UserRole = (typeof UserRole)[keyof typeof UserRole]
