import { ampli } from '@kuvo/data-access-analytics'

const events = {
  SELECT_CASH_OUT_METHODS: ampli.selectCashOutMethods,
  SELECT_CASH_OUT_FAVORITE: ampli.selectCashOutFavorite,
  SELECT_CASH_OUT_CONTINUE_REQUEST: ampli.selectCashOutContinueRequest,
  SELECT_CASH_OUT_CLOSE_REQUEST: ampli.selectCashOutCloseRequest,
  SELECT_DEPOSITS_ACCOUNT_BREB_RESOLVE_KEY_RECIPIENT_RESULT: ampli.selectDepositsAccountBrebResolveKeyRecipientResult,
}

export const useCashOutEvents = () => events
