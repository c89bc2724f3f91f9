// Everything here belongs to the local sandbox and opens nothing else: its keys are made up and may be known.

/** The sandbox answers for all outside services, each under a path of its own. */
const sandboxUrl = process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://127.0.0.1:4000'
const sandboxHost = sandboxUrl.replace(/^https?:\/\//, '')

export const sandboxEnvs = {
  BFF_GQL_URI: `${sandboxUrl}/graphql`,
  IDENTITY_MANAGEMENT_CO_URI: `${sandboxUrl}/identity-management`,
  SSE_BASE_URL: `${sandboxUrl}/api/v1`,
  LOGGER_API: `${sandboxUrl}/api/logger/mobile-app`,
  PERFORMANCE_LOGGER_URL: sandboxUrl,
  MARKETING_PROXY_URI: `${sandboxUrl}/marketing`,
  IPIFY_API_URL: `${sandboxUrl}/ip`,
  WOMPI_URI: `${sandboxUrl}/wompi/v1`,
  VTEX_BASE_URL: sandboxHost,
  VTEX_PAYMENTS_URL: `${sandboxUrl}/vtex-payments`,
  BRAZE_ENDPOINT: sandboxHost,

  KUVO_DOMAIN: `${sandboxUrl}/web`,
  BILL_PAYMENTS_TYC_URL: `${sandboxUrl}/web/tyc-kuvocupo`,
  ORIGINATION_URL: `${sandboxUrl}/applications`,
  PREAPPROVAL_EMBED_CO_URL: `${sandboxUrl}/preapproval/`,
  PREAPPROVAL_EXTERNAL_CO_URL: `${sandboxUrl}/preapproval/?allySlug=kuvo-preapprovals-app`,
  APP_STORE_IOS_URL: `${sandboxUrl}/app-store/id0000000001`,
  PLAY_STORE_ANDROID_URL: `${sandboxUrl}/store/apps/details?id=com.kuvomobile`,

  AUTH0_DOMAIN_CO: sandboxHost,
  AUTH0_AUDIENCE_CO: `${sandboxUrl}/api`,
  LOGIN_AUTH0_CLIENT_ID_CO: 'sandboxLoginClient00000000000001',
  AUTH0_IN_APP_ONBOARDING_SECRET: 'sandbox_onboarding_client_secret_00000000000001',

  AMPLITUDE_API_KEY: '5a4db0c5a4db0c5a4db0c5a4db0c0001',
  APPSFLYER_DEV_KEY: 'sandboxAttribution0001',
  BRAZE_ANDROID_API_KEY: '5a4db0c0-0000-4000-8000-000000000001',
  BRAZE_IOS_API_KEY: '5a4db0c0-0000-4000-8000-000000000002',
  SPLIT_KEY_CO: 'sandboxflags000000000000000000000001',
  LOGROCKET_REVAMP_API_KEY: 'sandbx/ui-kuvomobile',
  SPRIG_ENVIRONMENT_ID: 'sbx-00000001',
  IOV_SUB_KEY: 'SANDBOXDEVICEREPUTATION00000001',
  API_GATEWAY_HASH: '5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c00000001',
  // "sandbox-key-sandbox-key-sandbox!"
  USER_INFORMATION_ENCRYPTION_KEY: 'c2FuZGJveC1rZXktc2FuZGJveC1rZXktc2FuZGJveCE=',

  APPLE_APP_ID: '0000000001',
  APPSFLYER_IOS_APP_ID: '0000000001',
  GOOGLE_PACKAGE_NAME: 'com.kuvomobile',
  GOOGLE_CLOUD_PROJECT_NUMBER: '000000000001',
  VTEX_AUTH_COOKIE_NAME: 'VtexIdclientAutCookie_mktkuvo',

  IOS_DEVICE_UUID_KEY: 'kuvoAppPersistentDeviceUUID',
  ANDROID_DEVICE_UUID_KEY: 'kuvoAppPersistentDeviceUUID',
  ANDROID_UUID_NAMESPACE: '6ba7b810-9dad-11d1-80b4-00c04fd430c8',

  IS_PRODUCTION: 'false',
  APP_ENV: 'sandbox',
  SCROLL_BANNERS: '',
}

export const sandboxInstallation = {
  SANDBOX_URL: sandboxUrl,
  CLIENT_ACCOUNT_URL: `${sandboxUrl}/client-account`,
  CLIENT_STATUS_URL: `${sandboxUrl}/client-status`,
  KUVO_TRACE_ID_HEADER: 'x-kuvo-trace-id',
  DYNAMIC_LINK_URL: `${sandboxUrl}/link`,
  ONE_LINK_URL: `${sandboxUrl}/one-link`,
  ONE_LINK_TEMPLATE_ID: 'sbx1',
  PRODUCTS_URL: `${sandboxUrl}/products`,
  WOMPI_TERMS_URL: `${sandboxUrl}/wompi/assets/downloadble/reglamento-Usuarios-Colombia.pdf`,
  WEB_VIEW_HOSTS: '127.0.0.1',
  STATIC_IMAGES_URL: `${sandboxUrl}/images`,
  FALLBACK_BANNER_1_URL: `${sandboxUrl}/images/fallback-01.png`,
  FALLBACK_BANNER_2_URL: `${sandboxUrl}/images/fallback-02.png`,
  DATA_TREATMENT_URL: `${sandboxUrl}/web/pa`,
  PRIVACY_POLICY_URL: `${sandboxUrl}/web/pp`,
  KUVO_TERMS_URL: `${sandboxUrl}/web/tyc-kuvocupo`,
  RATES_AND_FEES_URL: `${sandboxUrl}/web/tasas-y-tarifas`,
  REPAYMENT_TERMS_URL: `${sandboxUrl}/web/tyc-pagos`,
  PSE_CALLBACK_URL: `${sandboxUrl}/web/pago-pse`,
  CHALLENGES_TERMS_URL: `${sandboxUrl}/web/tyc-retos`,
  ZELVO_TERMS_URL: `${sandboxUrl}/web/tyc-zelvo`,
  CF_TERMS_URL: `${sandboxUrl}/web/tyc-cuenta`,
  CF_PRIVACY_POLICY_URL: `${sandboxUrl}/web/pp-cuenta`,
  FAKE_ACCOUNTS: '',
}

export const sandboxContacts = {
  WHATSAPP_WEB_URL: `${sandboxUrl}/web/whatsapp`,
  SUPPORT_WHATSAPP: '573000000000',
  SUPPORT_WHATSAPP_CF: '573000000001',
  SUPPORT_WHATSAPP_FURTHER: '+573000000002',
  SUPPORT_PHONE: '+576010000000',
  SUPPORT_EMAIL: 'ayuda@kuvo.example',
  SUPPORT_EMAIL_CF: 'ayuda-ahorro@kuvo.example',
  CONSUMER_AUTHORITY_URL: `${sandboxUrl}/web/sic`,
  INSTAGRAM_URL: `${sandboxUrl}/web/instagram`,
  FACEBOOK_URL: `${sandboxUrl}/web/facebook`,
  LINKEDIN_URL: `${sandboxUrl}/web/linkedin`,
  PUBLIC_DOMAIN: 'kuvo.example',
  LEGAL_NAME: 'Kuvo S.A.S.',
  LEGAL_TAX_ID: 'NIT. 900.000.000-0',
  LEGAL_ADDRESS: 'Calle 1 # 2-3, Bogotá',
  OMBUDSMAN_PRINCIPAL: 'Marina Prueba Ejemplo',
  OMBUDSMAN_DEPUTY: 'Olga Muestra Ensayo',
  OMBUDSMAN_ADDRESS: 'Carrera 4 # 5-6, oficina 7, Bogotá',
  OMBUDSMAN_PHONE: '(+57) 601 000 0001',
  OMBUDSMAN_EMAIL: 'defensoria@kuvo.example',
  OMBUDSMAN_WEBSITE: 'defensoria.kuvo.example',
}
