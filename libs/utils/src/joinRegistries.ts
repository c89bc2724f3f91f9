type Joined<Registries> = Registries extends [infer First, ...infer Others] ? First & Joined<Others> : unknown

/** One registry out of several; what they hold is still read at its first use. */
export const joinRegistries = <Registries extends object[]>(...registries: Registries) =>
  Object.defineProperties(
    {},
    Object.assign({}, ...registries.map(Object.getOwnPropertyDescriptors)),
  ) as Joined<Registries>
