/**
 * Encrypts named texts in IndexedDB with one AES-GCM key that the browser keeps and won't export.
 * `open` sets this up once per page and shares the result; the object it gives reads, writes and
 * removes. Each operation opens its own transaction, because one left idle during encryption would
 * close.
 */
type Encrypted = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer }

const NAME = 'kuvo-secure-store'
const KEY = 'key'

let opened: Promise<Awaited<ReturnType<typeof create>> | undefined> | undefined

/** Nothing where the browser offers no cryptography or no database. */
export function open() {
  // Failure is remembered too, so a page never switches between database and memory halfway.
  opened ??=
    globalThis.crypto?.subtle && globalThis.indexedDB ? create().catch(() => undefined) : Promise.resolve(undefined)
  return opened
}

async function create() {
  const request = indexedDB.open(NAME, 1)
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys')
    request.result.createObjectStore('values')
  }
  const database = await settled(request)
  const store = (name: string, mode: IDBTransactionMode) => database.transaction(name, mode).objectStore(name)

  // Of two pages that start together the first one's key stays: `add` refuses a second.
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  await settled(store('keys', 'readwrite').add(fresh, KEY)).catch(() => undefined)
  // Read back instead of using `fresh`, which was discarded if a key already existed.
  const key: CryptoKey = await settled(store('keys', 'readonly').get(KEY))

  return {
    async read(name: string) {
      const value: Encrypted | undefined = await settled(store('values', 'readonly').get(name))
      if (!value) return null
      return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: value.iv }, key, value.data))
    },
    async write(name: string, text: string) {
      // AES-GCM must not reuse an iv under the same key, so each write draws one and stores it
      // beside the data.
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text))
      await settled(store('values', 'readwrite').put({ iv, data }, name))
    },
    async remove(name: string) {
      await settled(store('values', 'readwrite').delete(name))
    },
  }
}

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = (event) => {
      // Keeps a refused `add` from aborting its transaction and from bubbling up.
      event.preventDefault()
      event.stopPropagation()
      reject(request.error)
    }
  })
