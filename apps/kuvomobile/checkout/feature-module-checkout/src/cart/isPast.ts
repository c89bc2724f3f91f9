/** What is no date isn't past either. */
export const isPast = (date?: string | Date | null) => Boolean(date) && new Date(date as string).getTime() < Date.now()
