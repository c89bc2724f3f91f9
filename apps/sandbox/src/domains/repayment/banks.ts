/** Banks that can be paid from. */
export const banks = [
  { financialInstitutionCode: '1007', financialInstitutionName: 'Banco del Páramo' },
  { financialInstitutionCode: '1051', financialInstitutionName: 'Banco Ribera' },
  { financialInstitutionCode: '1019', financialInstitutionName: 'Banco Cordillera' },
  { financialInstitutionCode: '1062', financialInstitutionName: 'Caja Alameda' },
  { financialInstitutionCode: '1801', financialInstitutionName: 'Bolsi' },
]

/** What the app is told of them, and of the ways to pay. */
export const availability = [
  {
    paymentMethodName: 'PSE',
    status: 'AVAILABLE',
    financialInstitutionsStatus: [
      { financialInstitutionCode: '1019', status: 'PARTIAL_AVAILABILITY' },
      { financialInstitutionCode: '1062', status: 'UNAVAILABLE' },
    ],
  },
  { paymentMethodName: 'NEQUI', status: 'AVAILABLE' },
  { paymentMethodName: 'CORRESPONSAL', status: 'AVAILABLE' },
]
