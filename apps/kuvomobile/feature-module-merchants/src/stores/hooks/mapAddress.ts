import type { Position } from '../../state/geoSlice'

/** A page in a browser. */
export const mapAddress = ({ latitude, longitude }: Position, _label: string) =>
  `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`
