export const ChipFilterVariant = {
  CATEGORY: 'category',
  QUICK_FILTER: 'quick-filter',
  PRICE: 'price',
  TOGGLE: 'toggle',
  BREADCRUMB: 'breadcrumb',
  MAIN_FILTER: 'main-filter',
  MERCHANT: 'merchant',
} as const

export type ChipFilterVariant = (typeof ChipFilterVariant)[keyof typeof ChipFilterVariant]
