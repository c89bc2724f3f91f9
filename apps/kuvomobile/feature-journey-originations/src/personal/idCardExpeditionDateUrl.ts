import { Installation } from '@kuvo/util-environment'

export const idCardExpeditionDateUrl = `${Installation.STATIC_IMAGES_URL}/mobile-app/id-card-expedition-date.png`
