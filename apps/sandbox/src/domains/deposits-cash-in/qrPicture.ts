import { PNG } from 'pngjs'
import { toQR } from 'toqr'

const DOT = 8
/** The light edge that cameras need. */
const EDGE = 4

/** The code as a PNG in base64. */
export function qrPicture(text: string) {
  const dots = toQR(text)
  const side = Math.sqrt(dots.length)
  const width = (side + 2 * EDGE) * DOT
  const picture = new PNG({ width, height: width })
  for (let pixel = 0; pixel < width * width; pixel++) {
    const [x, y] = [pixel % width, Math.floor(pixel / width)].map((at) => Math.floor(at / DOT) - EDGE) as [
      number,
      number,
    ]
    const isDark = x >= 0 && y >= 0 && x < side && y < side && dots[y * side + x]
    picture.data.fill(isDark ? 0 : 255, pixel * 4, pixel * 4 + 3)
    picture.data[pixel * 4 + 3] = 255
  }
  return PNG.sync.write(picture).toString('base64')
}
