interface PseBank {
  pseCode: string
  name: string
  /** Its drawing in `pictures/images/banks`. */
  logo?: string
  /** Its page ends there and leads nobody back. */
  keepsPeople?: boolean
}

/** Banks of an invented country from which money comes by PSE. */
export const pseBanks: PseBank[] = [
  { pseCode: '1101', name: 'Banco de la Sabana', logo: 'sabana' },
  { pseCode: '1102', name: 'Banco Candelaria', logo: 'candelaria', keepsPeople: true },
  { pseCode: '1103', name: 'Banco Cordillera', logo: 'cordillera' },
  { pseCode: '1104', name: 'Caja del Eje', logo: 'eje' },
  { pseCode: '1105', name: 'Cooperativa El Trapiche', logo: 'trapiche' },
  { pseCode: '1106', name: 'Financiera del Pacífico', logo: 'pacifico' },
  { pseCode: '1107', name: 'Bolsi' },
]
