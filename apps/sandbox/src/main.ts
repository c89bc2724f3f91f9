/*
 * Hands Node's HTTP requests to the sandbox's fetch handler, on the loopback address only, and
 * prints the address once it listens.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { createSandbox } from './core/server.ts'

const sandbox = await createSandbox()
const server = createServer(getRequestListener(sandbox.fetch))

// With PORT=0 the system picks a free port, so the line is printed from the bound address.
// TestSandbox reads that line, so its wording must stay in step.
server.listen(Number(process.env.PORT ?? 4000), '127.0.0.1', () => {
  console.log(`sandbox on http://127.0.0.1:${(server.address() as AddressInfo).port}`)
})
