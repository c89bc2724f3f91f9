/** A browser lets no page into its settings. */
export const openAppSettings = async () => false
