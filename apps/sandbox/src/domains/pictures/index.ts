import { readFile } from 'node:fs/promises'
import type { Domain } from '../../core/domain.ts'

export default {
  routes: (app) => {
    // Drawings and the open icon set stand in for photographs, so that nothing is loaded from a public host.
    app.get('/pictures/:style{logo|product}/:icon{[a-z-]+\\.svg}', async (context) => {
      const { style, icon } = context.req.param()
      const name = icon.replace('.svg', '')
      const own = await drawingAt(() => new URL(`images/shop/${style}/${name}.svg`, import.meta.url))
      if (own) return context.body(style === 'logo' ? own : inDaylight(own), 200, headers)
      const drawing = await drawingAt(() =>
        import.meta.resolve(`@phosphor-icons/core/assets/duotone/${name}-duotone.svg`),
      )
      if (!drawing) return context.notFound()
      const hue = colours[context.req.query('color') ?? ''] ?? hueOf(name)
      return context.body(picture(drawing, style === 'logo', hue), 200, headers)
    })
    // The static-image server: like the real one it chooses the format, whatever the address ends in.
    app.get('/images/:path{[a-z0-9/-]+\\.png}', async (context) => {
      const name = context.req.param('path').replace('.png', '')
      const drawing = await drawingAt(() => new URL(`images/${name}.svg`, import.meta.url))
      return drawing ? context.body(drawing, 200, headers) : context.notFound()
    })
  },
} satisfies Domain

/** What products come in. */
const colours: Record<string, number> = { Azul: 215, Rojo: 4, Verde: 145, Negro: 250, Blanco: 40 }

const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' }

async function drawingAt(address: () => string | URL) {
  try {
    return await readFile(new URL(address()), 'utf8')
  } catch {
    return undefined
  }
}

function picture(drawing: string, isLogo: boolean, hue: number) {
  const ground = isLogo ? `hsl(${hue} 45% 34%)` : `hsl(${hue} 40% 94%)`
  const line = isLogo ? '#fff' : `hsl(${hue} 45% 36%)`
  const placed = drawing.replace('<svg ', `<svg x="90" y="90" width="220" height="220" color="${line}" `)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400" width="400" height="400"><rect width="400" height="400" fill="${ground}"/>${placed}</svg>`
}

/** A product on the shop's own ground: sky, and light below. */
function inDaylight(drawing: string) {
  const placed = drawing.replace(
    /<svg [^>]*?viewBox="([^"]+)"[^>]*>/,
    '<svg x="60" y="60" width="280" height="280" viewBox="$1" fill="none">',
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400" width="400" height="400"><defs><linearGradient id="daylight" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#DCE9FD"/><stop offset="1" stop-color="#FFF0E0"/></linearGradient></defs><rect width="400" height="400" fill="url(#daylight)"/>${placed}</svg>`
}

const hueOf = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7)
