const codes =
  'AD AE AF AG AL AM AO AR AT AU AZ BA BB BD BE BF BG BH BI BJ BN BO BR BS BT BW BY BZ CA CD CF CG CH CI CL CM CN CO CR ' +
  'CU CV CY CZ DE DJ DK DM DO DZ EC EE EG ER ES ET FI FJ FM FR GA GB GD GE GH GM GN GQ GR GT GW GY HN HR HT HU ID IE IL ' +
  'IN IQ IR IS IT JM JO JP KE KG KH KI KM KN KP KR KW KZ LA LB LC LI LK LR LS LT LU LV LY MA MC MD ME MG MH MK ML MM MN ' +
  'MR MT MU MV MW MX MY MZ NA NE NG NI NL NO NP NR NZ OM PA PE PG PH PK PL PT PW PY QA RO RS RU RW SA SB SC SD SE SG SI ' +
  'SK SL SM SN SO SR SS ST SV SY SZ TD TG TH TJ TL TM TN TO TR TT TV TZ UA UG US UY UZ VA VC VE VN VU WS YE ZA ZM ZW'

const names = new Intl.DisplayNames('es-CO', { type: 'region' })

export const countries = codes
  .split(' ')
  .map((code) => ({ code, name: names.of(code) ?? code }))
  .sort((one, other) => one.name.localeCompare(other.name, 'es'))

export const occupations = [
  { value: 'EMPLOYEE', name: 'Empleado', icon: 'handbag', economicActivity: '0010' },
  { value: 'SELF_EMPLOYED', name: 'Independiente', icon: 'storefront', economicActivity: null },
  { value: 'STUDENT', name: 'Estudiante', icon: 'graduation-cap', economicActivity: '0081' },
  { value: 'HOME', name: 'Hogar', icon: 'home', economicActivity: '0082' },
  { value: 'RETIRED', name: 'Pensionado', icon: 'piggy-bank', economicActivity: '0020' },
  { value: 'INVESTOR', name: 'Rentista de capital', icon: 'chart-line-up', economicActivity: '0090' },
]

export const activities = `
0010 Asalariados
0020 Pensionados
0081 Personas sin actividad económica: estudiantes
0082 Personas sin actividad económica: hogar
0090 Rentistas de capital
0111 Cultivo de cereales, legumbres y semillas oleaginosas
0112 Cultivo de arroz
0113 Cultivo de hortalizas, raíces y tubérculos
0121 Cultivo de frutas tropicales y subtropicales
0122 Cultivo de plátano y banano
0123 Cultivo de café
0124 Cultivo de caña de azúcar
0125 Cultivo de flor de corte
0126 Cultivo de palma para aceite
0141 Cría de ganado bovino y bufalino
0144 Cría de ganado porcino
0145 Cría de aves de corral
0150 Explotación mixta, agrícola y pecuaria
0161 Actividades de apoyo a la agricultura
0220 Extracción de madera
0311 Pesca marítima
0322 Acuicultura de agua dulce
0811 Extracción de piedra, arena, arcillas y yeso
1011 Procesamiento y conservación de carne
1040 Elaboración de productos lácteos
1061 Trilla de café
1081 Elaboración de productos de panadería
1082 Elaboración de cacao, chocolate y confitería
1084 Elaboración de comidas y platos preparados
1410 Confección de prendas de vestir
1430 Fabricación de artículos de punto y ganchillo
1512 Fabricación de bolsos y artículos de cuero
1521 Fabricación de calzado de cuero
1690 Fabricación de otros productos de madera
1811 Actividades de impresión
2023 Fabricación de jabones, perfumes y cosméticos
2393 Fabricación de productos de cerámica y porcelana
2511 Fabricación de productos metálicos para uso estructural
3110 Fabricación de muebles
3210 Fabricación de joyas y bisutería
3311 Mantenimiento y reparación de productos de metal
3830 Recuperación de materiales: reciclaje
4111 Construcción de edificios residenciales
4290 Construcción de otras obras de ingeniería civil
4321 Instalaciones eléctricas
4322 Instalaciones de fontanería, calefacción y aire acondicionado
4330 Terminación y acabado de edificios
4511 Comercio de vehículos automotores nuevos
4520 Mantenimiento y reparación de vehículos automotores
4541 Comercio de motocicletas y de sus partes
4542 Mantenimiento y reparación de motocicletas
4631 Comercio al por mayor de productos alimenticios
4642 Comercio al por mayor de prendas de vestir
4711 Comercio al por menor en tiendas con surtido de alimentos
4721 Comercio al por menor de productos agrícolas
4722 Comercio al por menor de leche, lácteos y huevos
4723 Comercio al por menor de carnes y pescados
4741 Comercio al por menor de computadores y teléfonos
4752 Comercio al por menor de artículos de ferretería y pinturas
4761 Comercio al por menor de libros y papelería
4771 Comercio al por menor de prendas de vestir
4772 Comercio al por menor de calzado y artículos de cuero
4773 Comercio al por menor de productos farmacéuticos y cosméticos
4781 Comercio de alimentos en puestos de venta móviles
4791 Comercio al por menor por internet
4921 Transporte de pasajeros
4923 Transporte de carga por carretera
5320 Actividades de mensajería
5511 Alojamiento en hoteles
5513 Alojamiento en centros vacacionales
5611 Expendio a la mesa de comidas preparadas
5613 Expendio de comidas preparadas en cafeterías
5630 Expendio de bebidas alcohólicas
5911 Producción de películas, videos y televisión
6201 Desarrollo de sistemas informáticos
6202 Consultoría informática
6311 Procesamiento de datos y alojamiento web
6621 Actividades de agentes y corredores de seguros
6810 Actividades inmobiliarias con bienes propios o arrendados
6820 Actividades inmobiliarias por contrata
6910 Actividades jurídicas
6920 Contabilidad, auditoría y asesoría tributaria
7020 Consultoría de gestión
7111 Actividades de arquitectura
7112 Actividades de ingeniería
7310 Publicidad
7410 Diseño especializado
7420 Actividades de fotografía
7500 Actividades veterinarias
7911 Actividades de las agencias de viaje
8010 Actividades de seguridad privada
8121 Limpieza general interior de edificios
8130 Paisajismo y mantenimiento de jardines
8220 Actividades de centros de llamadas
8511 Educación de la primera infancia
8513 Educación básica primaria
8544 Educación de universidades
8552 Enseñanza deportiva y recreativa
8553 Enseñanza cultural
8559 Otros tipos de educación
8621 Práctica médica, sin internación
8622 Práctica odontológica
8692 Actividades de apoyo terapéutico
8890 Otras actividades de asistencia social sin alojamiento
9006 Actividades teatrales
9007 Espectáculos musicales en vivo
9311 Gestión de instalaciones deportivas
9511 Reparación de computadores
9512 Reparación de teléfonos y equipos de comunicación
9523 Reparación de calzado y artículos de cuero
9601 Lavado y limpieza de prendas
9602 Peluquería y otros tratamientos de belleza
9609 Otras actividades de servicios personales
9700 Actividades de los hogares como empleadores
`
  .trim()
  .split('\n')
  .map((line) => ({ ciiuCode: line.slice(0, 4), name: line.slice(5) }))
