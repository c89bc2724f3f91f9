/*
 * Reads server-sent events through `fetch`, which, unlike the browser's `EventSource`, can send
 * headers. Chunks go from the response through the decoder to the parser, which hands on whole
 * events.
 */
import { createParser } from 'eventsource-parser'
import { SSE_EVENTS } from './constants'

interface Listeners {
  [SSE_EVENTS.OPEN]: () => void
  [SSE_EVENTS.MESSAGE]: (event: { data: string }) => void
  /** It was refused, broke off or came to an end: a process's stream has none by itself. */
  [SSE_EVENTS.ERROR]: (error: unknown) => void
}

/** Once closed, a stream says nothing more. */
export function openStream(url: string, headers: Record<string, string>, on: Listeners) {
  const request = new AbortController()
  const { signal } = request
  const parser = createParser({
    onEvent({ event = SSE_EVENTS.MESSAGE, data }) {
      // One chunk may hold several events; if the first makes the listener close the stream, the
      // rest must go unheard.
      if (event === SSE_EVENTS.MESSAGE && !signal.aborted) on.message({ data })
    },
  })

  async function listen() {
    const answer = await fetch(url, { headers: { accept: 'text/event-stream', ...headers }, signal })
    if (!answer.ok || !answer.body) throw new Error(`SSE connection refused with ${answer.status}`)
    if (!signal.aborted) on.open()
    const reader = answer.body.getReader()
    const decoder = new TextDecoder()
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      // `stream` keeps back a character cut in two by a chunk's end until its remaining bytes
      // arrive.
      parser.feed(decoder.decode(part.value, { stream: true }))
    }
    // Even an orderly end is thrown, so that it reaches `on.error`.
    throw new Error('SSE connection ended')
  }
  listen().catch((error) => {
    if (!signal.aborted) on.error(error)
  })
  return { close: () => request.abort() }
}
