import { ErrorToast } from './feedback/ErrorToast'
import { InfoToast } from './feedback/InfoToast'

export const CheckoutModuleComponents = { ErrorToast, InfoToast }
