/**
 * Names the variants once, as values and as a type; `Toast` looks up its card style by them.
 */
export const ToastVariant = { default: 'default', error: 'error', success: 'success' } as const
export type ToastVariant = keyof typeof ToastVariant
