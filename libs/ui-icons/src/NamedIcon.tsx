import type { IconDrawingProps, IconEntry } from './drawIcon'
import type { IconName } from './icons/IconName'
import { ICON_REGISTRY } from './icons/registry'

/** Names also arrive from the server, so any text may be asked for. */
export const isIconName = (name: unknown): name is IconName =>
  typeof name === 'string' && Object.hasOwn(ICON_REGISTRY, name)

interface NamedIconProps extends IconDrawingProps {
  name: IconName | (string & {})
}

/** The icon of that name, or nothing for a name that we don't have. Each kit gives it its own colours and labels. */
export function NamedIcon({ name, ...props }: NamedIconProps) {
  if (!isIconName(name)) return null
  const { component: Drawing, defaultWeight }: IconEntry = ICON_REGISTRY[name]
  return <Drawing weight={defaultWeight} {...props} />
}
