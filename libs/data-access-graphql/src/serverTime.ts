let heard: { time: number; tick: number } | undefined

/** Every answer says what time it is. The phone's own clock may be days off, or be changed at any moment. */
export function hearTime(date: string | null | undefined) {
  const time = Date.parse(date ?? '')
  if (time) heard = { time, tick: performance.now() }
}

/** Undefined before the first answer of this run. */
export const serverTime = () => heard && Math.round(heard.time + performance.now() - heard.tick)

/** For whatever may be over: by the server's clock, as soon as it is known. */
export const currentTime = () => serverTime() ?? Date.now()
