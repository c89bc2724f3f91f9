import { IconName, isIconName } from '@kuvo/ui-icons'

/** The server names an icon, or the picture of one: “truck”, “https://…/truck.svg?v=2”. */
export function mapIconUrlToIconName(iconUrl?: string | null) {
  const name = /([^/]*?)(\.\w+)?$/.exec((iconUrl ?? '').toLowerCase().replace(/[?#].*/, ''))?.[1]
  return isIconName(name) ? name : IconName.Tag
}
