import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

/** Shows an answer once its page is in front: whoever is on another screen by then stays there until they return. */
export function useWhenFocused<Answer>(show: (answer: Answer) => void) {
  const [answer, setAnswer] = useState<Answer>()
  const isFocused = useIsFocused()
  const showNow = useEffectEvent(show)
  useEffect(() => {
    if (!answer || !isFocused) return
    setAnswer(undefined)
    showNow(answer)
  }, [answer, isFocused])
  return (given: Answer) => setAnswer(() => given)
}
