/**
 * Names of the HTTP headers in one place; `as const` keeps each as a literal type, so a mistyped
 * key fails to compile.
 */
export const HTTP_HEADERS = {
  AUTHORIZATION: 'Authorization',
  CONTENT_TYPE: 'Content-Type',
  SESSION_ID: 'x-kuvo-session-id',
  DEVICE_ID: 'x-kuvo-device-id',
  APP_VERSION: 'x-kuvomobile-app-version',
  OTA_VERSION: 'x-kuvomobile-ota-version',
  DEVICE_OS_NAME: 'x-kuvo-device-os-name',
  DEVICE_OS_VERSION: 'x-kuvo-device-os-version',
  IDEMPOTENCY_KEY: 'x-kuvo-idempotency-key',
  GATEWAY_HASH: 'x-kuvo-gateway-hash',
  BAGGAGE: 'baggage',
} as const
