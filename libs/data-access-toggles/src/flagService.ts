import { Installation } from '@kuvo/util-environment'
import { SplitFactory } from '@splitsoftware/splitio-browserjs'

export interface Connection {
  client: SplitIO.IBrowserClient
  names: () => string[]
  close?: () => void
}

/** Connects with the flag service. The answer gives the flags of one person at a time. */
export function flagService(authorizationKey: string): (clientId: string) => Promise<Connection> {
  // The sandbox's key says so of itself.
  return authorizationKey.startsWith('sandbox') ? connectSandbox : serviceOf(authorizationKey)
}

function serviceOf(authorizationKey: string) {
  let factory: SplitIO.IBrowserSDK | undefined
  return async (clientId: string) => {
    factory ??= SplitFactory({ core: { authorizationKey, key: clientId } })
    return ready(factory, factory.client(clientId))
  }
}

/** The library's local mode, with the flags that the sandbox has for this person. */
async function connectSandbox(clientId: string) {
  const answer = await fetch(`${Installation.SANDBOX_URL}/flags?key=${encodeURIComponent(clientId)}`)
  if (!answer.ok) throw new Error(`The sandbox's flags answered ${answer.status}`)
  const features = await answer.json()
  const factory = SplitFactory({ core: { authorizationKey: 'localhost', key: clientId }, features })
  return { ...(await ready(factory, factory.client())), close: () => void factory.destroy() }
}

async function ready(factory: SplitIO.IBrowserSDK, client: SplitIO.IBrowserClient): Promise<Connection> {
  // A service that is late goes on trying: its flags arrive whenever they do.
  await client.whenReady().catch(() => new Promise<void>((resolve) => client.once(client.Event.SDK_READY, resolve)))
  return { client, names: () => factory.manager().names() }
}
