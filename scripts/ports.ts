import { createServer } from 'node:net'

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const server = createServer()
    server.once('error', () => resolve(false)).listen(port, () => server.close(() => resolve(true)))
  })

/** The first free one from this on. With `others`, those at these distances are free too. */
export async function freePort(port: number, others: number[] = []): Promise<number> {
  const found = await Promise.all([0, ...others].map((distance) => isFree(port + distance)))
  return found.every(Boolean) ? port : freePort(port + 1, others)
}
