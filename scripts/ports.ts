import { createServer, type Server } from 'node:net'

const listen = (port: number) =>
  new Promise<Server | undefined>((resolve) => {
    const server = createServer()
    server.once('error', () => resolve(undefined)).listen(port, () => resolve(server))
  })

async function isFree(port: number) {
  const server = await listen(port)
  server?.close()
  return Boolean(server)
}

/** What is to listen there starts later. Until this process ends, others see by this second port that it is taken. */
const claim = async (port: number) => (await listen(port + 20_000))?.unref()

/** The first free one from this on. With `others`, those at these distances are free too. */
export async function freePort(port: number, others: number[] = []): Promise<number> {
  const found = await Promise.all([0, ...others].map((distance) => isFree(port + distance)))
  return found.every(Boolean) && (await claim(port)) ? port : freePort(port + 1, others)
}
