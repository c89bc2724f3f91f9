import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { useState } from 'react'

export type CodeResending = ReturnType<typeof useCodeResending>

/** Lets people ask for another code after a while. `send` answers whether one is on its way: only then they wait again. */
export function useCodeResending(send: () => Promise<boolean>, secondsBetweenCodes?: number) {
  const { timer, done, restart, setTo0, shortenTo } = AuthModuleHooks.useTimer(secondsBetweenCodes)
  const [isSending, setIsSending] = useState(false)

  async function resend() {
    setIsSending(true)
    const isSent = await send().finally(() => setIsSending(false))
    if (isSent) restart()
  }

  return { secondsToWait: timer, canResend: done, isSending, resend, allowNow: setTo0, allowWithin: shortenTo }
}
