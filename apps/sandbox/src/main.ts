import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { allPeople } from './core/people.ts'
import { createSandbox } from './core/server.ts'

const sandbox = await createSandbox()
const server = createServer(getRequestListener(sandbox.fetch))

server.listen(Number(process.env.PORT ?? 4000), '127.0.0.1', () => {
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  console.log(`sandbox on ${address}`)
  console.log(`Codes, links and switches: ${address}/inbox. People to log in as:`)
  for (const { nationalId, firstName, password, about } of allPeople()) {
    console.log(`  ${nationalId}  ${firstName.padEnd(10)} ${(password ?? 'código').padEnd(10)} ${about}`)
  }
})
