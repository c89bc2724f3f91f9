/*
 * Turns a raw flag value into the type of its default: that type picks the reading, and what can't
 * be read that way gives the default itself.
 */
import { ToggleTypes } from './vocabulary'

const treatments: unknown[] = Object.values(ToggleTypes)

/** How a flag's value is read, wherever the flags are kept. */
export const CommonAccessorMethods = {
  initialize(authorizationKey: string | undefined) {
    if (!authorizationKey) {
      throw new Error('[Initialize] - Toggle accessor not connected, please provide an authorization key')
    }
  },

  // 'off' and 'control' are known treatments and read as false even if the default is true; 'blue'
  // or undefined gives the default.
  getToggle: (value: unknown, defaultValue = false) =>
    treatments.includes(value) ? value === ToggleTypes.ON : defaultValue,

  /** The value in the kind of its default. */
  getToggleValue<Value>(value: unknown, defaultValue: Value): Value {
    // With || instead of ??, a false or 0 that was read would be lost to the default.
    return (read(value, defaultValue) ?? defaultValue) as Value
  },
}

function read(value: unknown, defaultValue: unknown) {
  switch (typeof defaultValue) {
    case 'boolean':
      return CommonAccessorMethods.getToggle(value, defaultValue)
    case 'number':
      return numberOf(value)
    case 'string':
      return typeof value === 'string' && value.trim() ? value : undefined
  }
}

function numberOf(value: unknown) {
  if (treatments.includes(value)) return value === ToggleTypes.ON ? 1 : 0
  const number = typeof value === 'string' ? Number(value) : value
  return typeof number === 'number' && !Number.isNaN(number) ? number : undefined
}
