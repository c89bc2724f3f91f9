/** At most two; none without a name. */
export const getInitials = (name?: string | null) =>
  [
    ...(name ?? '')
      .split(' ')
      .map((word) => [...word][0] ?? '')
      .join('')
      .toUpperCase(),
  ]
    .slice(0, 2)
    .join('')
