/** The selected tab lies on top, the others deeper the further they are from it. */
export const getTabZIndex = (index: number, selected: number, count: number) =>
  index === selected ? count : count - Math.abs(index - selected)
