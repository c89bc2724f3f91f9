/** Banks of an invented country: no real one is named. */
export const banks = [
  { id: 'kuvo', name: 'Kuvo', icon: 'piggy-bank' },
  { id: 'banco-del-paramo', name: 'Banco del Páramo', icon: 'mountains' },
  { id: 'banco-ribera', name: 'Banco Ribera', icon: 'waves' },
  { id: 'caja-cafetera', name: 'Caja Cafetera', icon: 'coffee-bean' },
  { id: 'bolsi', name: 'Bolsi', icon: 'wallet' },
]
