/** In per cent, as it is: more than the target gives more than 100. */
export const getProgress = (current?: number | null, target?: number | null) =>
  current && target ? (current / target) * 100 : 0
