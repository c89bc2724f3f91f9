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
}

export interface SnackbarItem extends SnackbarOptions {
  id: string
}

type Listener = (item: SnackbarItem | null) => void

let current: SnackbarItem | null = null
let listener: Listener | undefined
let counter = 0

/** Holds the app's one snackbar: a new one replaces the current one at once. */
export const snackbarManager = {
  show(options: SnackbarOptions) {
    counter += 1
    current = { ...options, id: `snackbar-${counter}` }
    listener?.(current)
    return current.id
  },
  dismiss() {
    current = null
    listener?.(null)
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
})
