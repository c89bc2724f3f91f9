/** Data will do, also with an error beside it. Errors alone fail in the server's words. */
export const someData = {
  partial: true,
  failure: (said: string) => `GraphQL Error(s): ${said || 'Unknown error'}`,
}

/** All of the data, or a failure in the server's words. */
export const allData = (failure: string) => ({ failure: (said: string) => said || failure })
