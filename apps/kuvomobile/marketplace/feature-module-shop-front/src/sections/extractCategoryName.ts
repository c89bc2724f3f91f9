/** "Hogar" of "Hogar/Muebles". */
export const extractCategoryName = (path?: string | null) => path?.split('/')[0] || path || ''
