import { askService } from '@kuvo/util-service-sinks'

/**
 * The outside service that knows a device by its reputation. Its answer is sealed: the server opens it. Where there is
 * no service it is empty, and the server judges without it.
 */
export const iovationService = {
  async getBlackboxId(subKey: string): Promise<string> {
    const answer = await askService<{ blackbox: string }>('device-reputation', { subKey })
    return answer?.blackbox ?? ''
  },
}
