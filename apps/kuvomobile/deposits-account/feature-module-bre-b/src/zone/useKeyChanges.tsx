import { failureOf } from '@kuvo/data-access-graphql'
import { BreBKeyStatus } from '@kuvo/shared-bff-util-documents'
import { useServerDecision } from '@kuvo/shared-hooks'
import { useRef, useState } from 'react'
import { type AccountBreBKeys, isInTheMaking, type SelectedKey } from './keys'

export type KeyChange = 'register' | 'block' | 'unblock' | 'cancel'

/** `late`: nobody can say yet. `unreachable`: nobody could be asked. */
export type KeyChangeOutcome = 'done' | 'failed' | 'late' | 'unreachable'

type Read = () => Promise<AccountBreBKeys>

interface Change {
  id: number
  kind: KeyChange
  key: SelectedKey
  /** The server has begun with it, or may have. */
  tell?: (outcome: KeyChangeOutcome) => void
  /** What is left of the wait by then. */
  forMs?: number
  /** It isn't there at the first look. */
  isSlow?: boolean
}

const registered = ({ keysAlreadyRegistered }: AccountBreBKeys, { id }: SelectedKey) =>
  keysAlreadyRegistered.find(({ registeredKey }) => registeredKey?.id === id)?.registeredKey

const isDone: Record<KeyChange, (keys: AccountBreBKeys, key: SelectedKey) => boolean> = {
  register: ({ keysAlreadyRegistered }, { type }) => keysAlreadyRegistered.some((entry) => entry.type === type),
  block: (keys, key) => registered(keys, key)?.status === BreBKeyStatus.Blocked,
  unblock: (keys, key) => registered(keys, key)?.status === BreBKeyStatus.Active,
  cancel: (keys, key) => !registered(keys, key),
}

const isMaking = ({ keysAvailableToRegister }: AccountBreBKeys, { type }: SelectedKey) =>
  keysAvailableToRegister.some((entry) => entry.type === type && isInTheMaking(entry))

/** From the press on: an answer that never came has taken its share. */
const LONGEST_WAIT_MS = 60_000
const LEAST_LOOK_MS = 10_000

let lastId = 0

/**
 * An answer only says that a change of a key has begun, and a lost one not even that: it is done when the list shows it.
 * Here the wait goes on when the screen that began it is closed.
 */
export function useKeyChanges(keys: AccountBreBKeys, read: Read) {
  const [changes, setChanges] = useState<Change[]>([])
  const update = (id: number, news: Partial<Change>) =>
    setChanges((open) => open.map((change) => (change.id === id ? { ...change, ...news } : change)))

  /** Rejects with what the server has refused. */
  async function changeKey(kind: KeyChange, key: SelectedKey, send: () => Promise<unknown>) {
    const id = ++lastId
    const begunAt = Date.now()
    const end = () => setChanges((open) => open.filter((change) => change.id !== id))
    setChanges((open) => [...open, { id, kind, key }])
    const refusal = await send().then(
      () => undefined,
      (error) => (failureOf(error) === 'refused' ? error : undefined),
    )
    if (refusal) {
      // The press before this one may have done it, or begun it, although its answer was lost.
      const hasBegun = await read().then(
        (latest) => isDone[kind](latest, key) || (kind === 'register' && isMaking(latest, key)),
        () => false,
      )
      if (!hasBegun) {
        end()
        throw refusal
      }
    }
    const forMs = Math.max(LEAST_LOOK_MS, LONGEST_WAIT_MS - (Date.now() - begunAt))
    const outcome = await new Promise<KeyChangeOutcome>((tell) => update(id, { tell, forMs }))
    end()
    return outcome
  }

  // Those that were begun on another visit are followed, too.
  const others = keys.keysAvailableToRegister.filter(
    (entry) => isInTheMaking(entry) && !changes.some(({ kind, key }) => kind === 'register' && key.type === entry.type),
  )
  const followers = [
    ...changes.map(({ id, kind, key, tell, forMs }) =>
      tell ? (
        <Follower
          key={id}
          kind={kind}
          changed={key}
          read={read}
          forMs={forMs}
          onWait={() => update(id, { isSlow: true })}
          onEnd={tell}
        />
      ) : null,
    ),
    ...others.map(({ type }) => (
      <Follower key={type} kind="register" changed={{ type, value: '' }} read={read} onEnd={() => {}} />
    )),
  ]
  return { changes, changeKey, followers }
}

interface FollowerProps {
  kind: KeyChange
  changed: SelectedKey
  read: Read
  forMs?: number
  onWait?: () => void
  onEnd: (outcome: KeyChangeOutcome) => void
}

function Follower({ kind, changed, read, forMs, onWait, onEnd }: FollowerProps) {
  const wasInTheMaking = useRef(false)
  useServerDecision({
    ask: read,
    everyMs: 3000,
    forMs,
    silentMs: 10_000,
    isDecided(keys) {
      const isStillMaking = isMaking(keys, changed)
      const isOver = isDone[kind](keys, changed) || (kind === 'register' && wasInTheMaking.current && !isStillMaking)
      wasInTheMaking.current = isStillMaking
      if (!isOver) onWait?.()
      return isOver
    },
    onEnd(ending, keys) {
      if (ending === 'decided') onEnd(keys && isDone[kind](keys, changed) ? 'done' : 'failed')
      else onEnd(ending === 'unreachable' ? 'unreachable' : 'late')
    },
  })
  return null
}
