/** The first day of the next month, at local midnight. */
export const getNextMonthDate = (date = new Date()) => new Date(date.getFullYear(), date.getMonth() + 1, 1)
