import { IconName } from '@kuvo/ui-components-mobile-legacy'

/** The icon of a product category, by its slug. Further levels are called "v_", the first level, "_" and their own. */
export const CATEGORY_ICONS = {
  'moda-hombre': IconName.CowboyHat,
  'moda-mujer': IconName.Dress,
  'mundo-ninos': IconName.Lego,
  'mundo-bebe': IconName.BabyCarriage,
  tecnologia: IconName.PhotoCamera,
  'hogar-y-remodelacion': IconName.Desk,
  'belleza-y-salud': IconName.HairDryer,
  deportes: IconName.Volleyball,
  mascotas: IconName.PawPrint,
  'vehiculos-y-autopartes': IconName.Car,
  seguros: IconName.Policy,
  'viajes-y-eventos': IconName.Airplane,
  educacion: IconName.GraduationCap,
  'juegos-y-juguetes': IconName.PuzzlePiece,
  musica: IconName.Guitar,
  'gamer-zone': IconName.GameController,
  'v_tecnologia_celulares-y-tablets': IconName.DeviceMobileCamera,
  'v_hogar-y-remodelacion_electrohogar': IconName.Oven,
  'v_moda-mujer_joyeria': IconName.Watch,
} as const
