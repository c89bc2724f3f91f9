import type { Context } from '../../core/domain.ts'

type Style = 'logo' | 'product'

/** Where whoever asks finds a drawing of this icon: white on a colour for a logo, coloured on a light ground otherwise. */
export const pictureUrl = ({ headers }: Pick<Context, 'headers'>, style: Style, icon: string) =>
  `http://${headers.get('host')}/pictures/${style}/${icon}.svg`
