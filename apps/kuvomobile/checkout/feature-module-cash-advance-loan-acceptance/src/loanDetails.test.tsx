import { formatPayloadLoanDetails, formatToggleConfigLoanDetails } from './loanDetails'

const plain = (details: object) => JSON.parse(JSON.stringify(details).replaceAll(/\s/g, ' '))

test.each([
  [null, '$ 1.000.000', 3, '$ 333.333'],
  [{ maxAmount: 500_000 }, '$ 500.000', 3, '$ 166.667'],
  [{ maxTenure: 4 }, '$ 1.000.000', 4, '$ 250.000'],
  [{ maxTenure: 0 }, '$ 1.000.000', 0, ''],
])('a trial configured with %j', (config, advanceAmount, installmentsCount, installmentAmount) =>
  expect(plain(formatToggleConfigLoanDetails(config))).toMatchObject({
    status: 'APPROVED',
    advanceAmount,
    installmentsCount,
    installmentAmount,
    bankName: '',
  }),
)

test.each([
  ['SUCCESS', 'SUCCESS'],
  ['PAID_OUT', 'PROCESSING'],
  [undefined, 'PROCESSING'],
])('the server’s status %s reads %s', (status, read) =>
  expect(formatPayloadLoanDetails({ flowStepMetadata: { status } }).status).toBe(read),
)
