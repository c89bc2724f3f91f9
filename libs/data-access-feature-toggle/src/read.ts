import { type AttributesType, runningToggleAccessor } from '@kuvo/data-access-toggles'
import { inShapeOf } from './inShapeOf'

// All answer at once and never fail: a flag that nobody knows yet reads as its default.

export const getToggle = (name: string, defaultValue = false, attributes?: AttributesType) =>
  runningToggleAccessor().getToggle(name, defaultValue, attributes)

/** The flag's value in the kind of its default. */
export const getToggleValue = <Value extends boolean | number | string = boolean>(
  name: string,
  defaultValue = false as Value,
  attributes?: AttributesType,
) => runningToggleAccessor().getToggleValue<Value>(name, defaultValue, attributes)

export const getToggleWithConfig = <Config>(name: string, defaultValue: Config, attributes?: AttributesType) =>
  inShapeOf(defaultValue, runningToggleAccessor().getToggleWithConfig<unknown>(name, defaultValue, attributes))

export const getAllToggles = (attributes?: AttributesType) => ({ ...runningToggleAccessor().getAllToggles(attributes) })
