/** The identity provider's tokens of one login. */
export type AuthTokens = { accessToken: string; refreshToken: string }
