// By name: a default import would read the library when this file is, and not at the first request.
import { type AxiosAdapter, AxiosHeaders, type AxiosInstance, create, getAdapter, isAxiosError } from 'axios'
import { isOwnService } from './isOwnService'

/** Nobody waits longer for an answer, from either of the backend's doors. */
export const REQUEST_LIMIT_MS = 30_000

type RequestOptions = { headers?: Record<string, string> }

const commonHeaders = new Map<string, { name: string; value: string }>()

/**
 * Adds the common headers at the last moment: a request that is sent again (`error.config`) carries the current ones,
 * and neither an answer nor an error holds them where a log could pick them up.
 */
const withCommonHeaders =
  (send: AxiosAdapter): AxiosAdapter =>
  async (config) => {
    const common = isOwnService(config.url ?? '') ? [...commonHeaders.values()] : []
    const headers = AxiosHeaders.concat(
      Object.fromEntries(common.map(({ name, value }) => [name, value])),
      config.headers,
    )
    try {
      return { ...(await send({ ...config, headers })), config, request: undefined }
    } catch (error) {
      if (isAxiosError(error)) {
        error.config = config
        error.request = undefined
        if (error.response) Object.assign(error.response, { config, request: undefined })
      }
      throw error
    }
  }

function createClient() {
  // `fetch` exists on phones, in browsers and in Node. It is looked up for each request, so that a replaced one counts.
  // Phones keep cookies of requests where web pages in the app find them, so these bring none along and leave none.
  const send = getAdapter('fetch', {
    env: {
      fetch: (input: RequestInfo | URL, init?: RequestInit) =>
        globalThis.fetch(input, { ...init, credentials: 'omit' }),
    },
  })
  return create({ adapter: withCommonHeaders(send), timeout: REQUEST_LIMIT_MS })
}

let client: AxiosInstance | undefined
let equip = () => {}

/** The client is made for the first request: the start screen does without it. */
function getInstance() {
  if (!client) {
    client = createClient()
    equip()
  }
  return client
}

/** REST requests to absolute addresses. Answers are response bodies; an error status or a lost connection rejects. */
export const HttpClient = {
  get: async <Body>(address: string, options?: RequestOptions) =>
    (await getInstance().get<Body>(address, options)).data,
  post: async <Body>(address: string, body: object, options?: RequestOptions) =>
    (await getInstance().post<Body>(address, body, options)).data,
  patch: async <Body>(address: string, body: object, options?: RequestOptions) =>
    (await getInstance().patch<Body>(address, body, options)).data,

  /** Common headers go with every later request to the company's own services, and to nobody else. */
  setCommonHeader: (name: string, value: string) => {
    commonHeaders.set(name.toLowerCase(), { name, value })
  },
  removeCommonHeader: (name: string) => {
    commonHeaders.delete(name.toLowerCase())
  },

  getInstance,
  /** What the app adds to the client, before its first request. */
  equipWith: (equipment: () => void) => {
    equip = equipment
  },
}
