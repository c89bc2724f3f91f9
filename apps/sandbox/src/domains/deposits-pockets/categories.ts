export const categories = [
  { value: 'SAVINGS', label: 'Ahorro', icon: 'hand-coins' },
  { value: 'TRAVEL', label: 'Viajes', icon: 'airplane' },
  { value: 'HOME', label: 'Hogar', icon: 'home' },
  { value: 'EDUCATION', label: 'Estudio', icon: 'graduation-cap' },
  { value: 'PETS', label: 'Mascotas', icon: 'paw-print' },
  { value: 'CAR', label: 'Carro', icon: 'car' },
  { value: 'GIFTS', label: 'Regalos', icon: 'gift' },
  { value: 'PARTIES', label: 'Fiestas', icon: 'confetti' },
  { value: 'MUSIC', label: 'Música', icon: 'guitar' },
  { value: 'PHONE', label: 'Celular', icon: 'device-mobile' },
  { value: 'SPORTS', label: 'Deporte', icon: 'bicycle' },
  { value: 'EMERGENCIES', label: 'Imprevistos', icon: 'lightning' },
]

export const categoryOf = (icon: string) => categories.find((category) => category.icon === icon)?.value ?? 'SAVINGS'
