import { sharePDF } from './sharePDF'

export const useShareFile = () => ({ sharePDF })
