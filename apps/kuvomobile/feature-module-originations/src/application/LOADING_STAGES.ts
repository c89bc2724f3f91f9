/** The server works, and nobody has to do anything but wait. */
export const LOADING_STAGES = [
  'FRAUD_CHECK_CO',
  'DEVICE_INFORMATION',
  'UNDERWRITING_PREAPPROVAL_PAGO_CO',
  'PRECONDITIONS_PAGO_CO',
]
