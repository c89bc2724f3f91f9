import axios, { type AxiosAdapter, AxiosHeaders } from 'axios'
import { isOwnService } from './isOwnService'

type RequestOptions = { headers?: Record<string, string> }

const commonHeaders = new AxiosHeaders()

// `fetch` exists on phones, in browsers and in Node. It is looked up for each request, so that a replaced one counts.
const send = axios.getAdapter('fetch', {
  env: { fetch: (input: RequestInfo | URL, init?: RequestInit) => globalThis.fetch(input, init) },
})

/**
 * Adds the common headers at the last moment: a request that is sent again (`error.config`) carries the current ones,
 * and neither an answer nor an error holds them where a log could pick them up.
 */
const sendWithCommonHeaders: AxiosAdapter = async (config) => {
  const headers = isOwnService(config.url ?? '') ? AxiosHeaders.concat(commonHeaders, config.headers) : config.headers
  try {
    return { ...(await send({ ...config, headers })), config, request: undefined }
  } catch (error) {
    if (axios.isAxiosError(error)) {
      error.config = config
      error.request = undefined
      if (error.response) Object.assign(error.response, { config, request: undefined })
    }
    throw error
  }
}

const client = axios.create({ adapter: sendWithCommonHeaders, timeout: 30_000 })

/** REST requests to absolute addresses. Answers are response bodies; an error status or a lost connection rejects. */
export const HttpClient = {
  get: async <Body>(address: string, options?: RequestOptions) => (await client.get<Body>(address, options)).data,
  post: async <Body>(address: string, body: object, options?: RequestOptions) =>
    (await client.post<Body>(address, body, options)).data,
  patch: async <Body>(address: string, body: object, options?: RequestOptions) =>
    (await client.patch<Body>(address, body, options)).data,

  /** Common headers go with every later request to the company's own services, and to nobody else. */
  setCommonHeader: (name: string, value: string) => {
    commonHeaders.set(name, value)
  },
  removeCommonHeader: (name: string) => {
    commonHeaders.delete(name)
  },

  getInstance: () => client,
}
