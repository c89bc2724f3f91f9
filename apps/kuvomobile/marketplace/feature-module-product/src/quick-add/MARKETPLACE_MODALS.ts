export const MARKETPLACE_MODALS = { quickAddToCart: 'quickAddToCartModal' } as const
