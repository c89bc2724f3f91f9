/** An enumeration whose members hold their own names. */
export const enumerationOf = <Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Member in Name]: Member }
