export const groupDigits = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, '.')
