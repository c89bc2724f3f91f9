import type { Position } from '../../state/geoSlice'

/** The phone offers its map apps for it. */
export const mapAddress = ({ latitude, longitude }: Position, label: string) =>
  `geo:0,0?q=${latitude},${longitude}(${encodeURIComponent(label)})`
