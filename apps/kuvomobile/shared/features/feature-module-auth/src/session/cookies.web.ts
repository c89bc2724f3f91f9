/** A page can't empty the browser's cookies; requests that could bring some go without credentials. */
export const clearCookies = async () => false
