/**
 * For what people would notice twice, such as an e-mail. A second press may come before anything is drawn anew, and so
 * before the button knows that it has to wait: it shares the first one's answer.
 *
 *     useMutation({ mutationFn: oneAtATime((input: Letter) => request(gqlClient, SEND, { … })) })
 */
export function oneAtATime<Input, Answer>(ask: (input: Input, context?: object) => Promise<Answer>) {
  const unanswered = new Map<string, Promise<Answer>>()
  return (input: Input, context?: object) => {
    const wanted = JSON.stringify(input)
    const answer = unanswered.get(wanted) ?? ask(input, context).finally(() => unanswered.delete(wanted))
    unanswered.set(wanted, answer)
    return answer
  }
}
