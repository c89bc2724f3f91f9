import { Envs } from '@kuvo/util-environment'
import { withTimeout } from './timing'

export async function getUserIp() {
  try {
    return await withTimeout(lookUp(), 500)
  } catch (error) {
    console.error(error)
    return 'ip not available'
  }
}

async function lookUp() {
  const response = await fetch(Envs.IPIFY_API_URL)
  if (!response.ok) throw new Error(`The IP look-up answered ${response.status}`)
  return response.text()
}
