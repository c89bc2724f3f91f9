/** The colours of a chosen box. */
export const COLOR_SCHEMA = {
  primary: {
    border: { category: 'interactive', intensity: 'default' },
    background: { category: 'interactive', intensity: 'weaker' },
  },
  secondary: {
    border: { category: 'neutral', intensity: 'strong' },
    background: { category: 'neutral', intensity: 'default' },
  },
} as const
