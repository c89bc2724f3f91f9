interface Routes {
  routes: readonly { name: string; state?: { routes: readonly { name: string }[] } }[]
}

/** Whether one of these screens is open in any tab's own stack. */
export const areRoutesInStack = ({ routes }: Routes, names: readonly string[]) =>
  routes.some(({ state }) => state?.routes.some(({ name }) => names.includes(name)) ?? false)
