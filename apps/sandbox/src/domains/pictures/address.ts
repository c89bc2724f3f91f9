import type { Context } from '../../core/domain.ts'

type Style = 'logo' | 'product'

/**
 * Where whoever asks finds a drawing of this icon: white on a colour for a logo, otherwise coloured on a light ground,
 * in a colour of its own or the one that is named.
 */
export const pictureUrl = ({ headers }: Pick<Context, 'headers'>, style: Style, icon: string, colour?: string) =>
  `http://${headers.get('host')}/pictures/${style}/${icon}.svg${colour ? `?color=${encodeURIComponent(colour)}` : ''}`
