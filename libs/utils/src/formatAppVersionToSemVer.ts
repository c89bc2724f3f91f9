/** "2.3" becomes "2.3.0". */
export const formatAppVersionToSemVer = (version: string) => [...version.split('.'), '0', '0'].slice(0, 3).join('.')
