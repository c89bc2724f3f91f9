import { ToComeScreen } from './toCome/ToComeScreen'

export const DepositsAccount = () => <ToComeScreen feature="account" />
