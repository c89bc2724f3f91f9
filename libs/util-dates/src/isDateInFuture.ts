export const isDateInFuture = (date: Date | string | number) => new Date(date).getTime() > Date.now()
