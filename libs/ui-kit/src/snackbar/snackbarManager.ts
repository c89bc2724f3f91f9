export interface SnackbarOptions {
  description?: string
  actionLabel?: string
  /** Called before the snackbar goes. */
  onAction?: () => void
  dismissible?: boolean
  loading?: boolean
  /** Milliseconds; 0 or less keeps it until it is dismissed. */
  duration?: number
  position?: 'top' | 'bottom'
  /**
   * Waits for its turn, and is there again after whatever takes its place, until somebody has dismissed it, or has read
   * it and gone on.
   */
  mustBeSeen?: boolean
}

export interface SnackbarItem extends SnackbarOptions {
  id: string
}

type Listener = (item: SnackbarItem | null) => void

let current: SnackbarItem | null = null
let listener: Listener | undefined
let counter = 0
/** The oldest first. */
let unseen: SnackbarItem[] = []

/** Nobody needs longer to read one. */
const READING_MS = 4000
let shownAt = 0

function present(item: SnackbarItem) {
  current = item
  shownAt = Date.now()
  listener?.(item)
}

/** Holds the app's one snackbar: a new one replaces the current one at once, except for what must be seen. */
export const snackbarManager = {
  show(options: SnackbarOptions) {
    counter += 1
    const item = { ...options, id: `snackbar-${counter}` }
    if (item.mustBeSeen) unseen.push(item)
    if (!item.mustBeSeen || !current) present(item)
    return item.id
  },
  dismiss() {
    unseen = unseen.filter((item) => item !== current)
    current = null
    listener?.(null)
    const [next] = unseen
    if (next) present(next)
  },
  /** Its person is there and opens another screen, where it would lie over the way back: they only get to read it. */
  goOn() {
    const read = current
    if (!read?.mustBeSeen) return
    setTimeout(() => read === current && snackbarManager.dismiss(), shownAt + READING_MS - Date.now())
  },
  /** Nobody else may read what was for this person. */
  clear() {
    unseen = []
    this.dismiss()
  },
  subscribe(next: Listener) {
    listener = next
    return () => {
      listener = undefined
    }
  },
  getCurrent: () => current,
}

/** Shows a message above the screens, from anywhere: `snackbar({ description: 'Cambiaste tu dirección' })` */
export const snackbar = Object.assign((options: SnackbarOptions) => snackbarManager.show(options), {
  dismiss: () => snackbarManager.dismiss(),
  clear: () => snackbarManager.clear(),
})
