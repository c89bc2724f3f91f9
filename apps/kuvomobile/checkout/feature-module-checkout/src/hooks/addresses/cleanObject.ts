const isEmpty = (value: unknown) =>
  value === null || value === undefined || (typeof value === 'string' && !value.trim())

/** Without what was left empty; 0 and false are answers. */
export const cleanObject = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => !isEmpty(value))) as Partial<Values>
