import { CardDrawing } from './CardDrawing'

/** A card that is still on its way has no numbers to show. */
export const CardPlaceholder = () => <CardDrawing />
