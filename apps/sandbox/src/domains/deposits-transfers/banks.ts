/** Banks of an invented country: no real one is named. By the ACH code they are known for transfers. */
export const banks = [
  { id: 'kuvo', achCode: '1900', name: 'Kuvo', icon: 'piggy-bank' },
  { id: 'banco-del-paramo', achCode: '1901', name: 'Banco del Páramo', icon: 'mountains' },
  { id: 'banco-ribera', achCode: '1902', name: 'Banco Ribera', icon: 'waves' },
  { id: 'caja-cafetera', achCode: '1903', name: 'Caja Cafetera', icon: 'coffee-bean' },
  { id: 'bolsi', achCode: '1904', name: 'Bolsi', icon: 'wallet' },
]
