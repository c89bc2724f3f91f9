// The contract between the frame and a domain's folder (`src/domains/<name>/`).
import type { GraphQLScalarType } from 'graphql'
import type { Hono } from 'hono'
import type { Person, Persona } from './person.ts'

export type { Person } from './person.ts'

export type StateFactory<State> = (person: Person) => State

/** A domain's data for a person, made at first use: `stateOf(domain, person)` or `stateOf(state, person)`. */
export type StateOf = <State>(domain: StateFactory<State> | { state: StateFactory<State> }, person: Person) => State

export interface Context {
  /** Whoever the bearer token names. Reading it without a valid token answers "UNAUTHENTICATED". */
  readonly person: Person
  /** The same for operations that guests may call too. */
  readonly visitor: Person | undefined
  readonly headers: Headers
  /** The entity that "x-legal-entity" names. Reading it without that header answers "BAD_USER_INPUT". */
  readonly legalEntity: 'CF' | 'SAS'
  /**
   * Reading it demands "x-kuvo-idempotency-key": whatever moves money or creates a record does.
   * A repeated key gives the first answer without asking the resolver again.
   */
  readonly idempotencyKey: string
  readonly stateOf: StateOf
}

// biome-ignore lint/suspicious/noExplicitAny: a resolver names the shape of its own parent and arguments
export type Resolver = (parent: any, args: any, context: Context) => unknown

export interface Domain {
  /** This domain's data for a new person. */
  state?: StateFactory<unknown>
  resolvers?: Record<string, Record<string, Resolver> | GraphQLScalarType>
  /** REST services of this domain, if any. */
  routes?: (app: Hono) => void
  /** Named people whom this domain needs beside those of `core/personas.ts`. */
  people?: Record<string, Persona>
  /** Flags that are on for everybody unless their own settings say otherwise; a flag may carry a configuration. */
  flags?: Record<string, 'on' | { config: unknown }>
}
