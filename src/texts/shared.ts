import type { CategoryName } from '../domain/marketplace/Category';
import type { BillerCategoryType, UtilitySubcategoryType } from '../domain/sales/vocabulary';
import type { WeekDay } from '../domain/weekDay';
import { weekDays as weekDayNames, weekDaysSimple } from './calendar';

export const screenNames = {
  register: 'Regístrate',
  access: 'Acceso',
  finishRegister: 'Completa tu registro',
  yourIdDocument: 'Tu documento de identidad',
  yourIdentity: 'Tu identidad',
  yourShop: 'Tu negocio',
  finishRegistration: 'Completar Registro',
  yourRfc: 'Tu RFC',
  myCoupons: 'Mis cupones',
  requestInvoice: 'Datos de facturación',
  myOrder: 'Mi pedido',
  myOrders: 'Mis pedidos',
  myOrderDetail: 'Detalle del pedido',
  billing: 'Datos fiscales',
  myAccount: 'Mi Cuenta',
  manageAccount: 'Gestión de Cuenta',
  offers: 'Ofertas Tolvek',
  favorites: 'Mis favoritos',
  myCredit: 'My Credit',
};

export const notBuiltYet = {
  title: 'Esta pantalla todavía no está lista',
  steps: 'Pasos de navegación para probar',
};

export const common = {
  startAgain: 'Volver a empezar',
  finish: 'Terminar',
  phone: 'Teléfono',
  skip: 'Omitir',
  continue: 'Continuar',
  confirm: 'Confirmar',
  resume: 'Reanudar',
  cancel: 'Cancelar',
  close: 'Cerrar',
  clear: 'Borrar',
  accept: 'Aceptar',
  retry: 'Reintentar',
  search: 'Buscar',
  exit: 'Salir',
  next: 'Siguiente',
  select: (label: string) => `Seleeciona ${label}`,
  enterToTolvek: 'Entrar en Tolvek®',
  super: '¡Súper!',
  notifyTolvek: 'Notificar a Tolvek®',
  needCameraPermission: 'Se necesitan permisos para usar la cámara',
  noMatchPhoneNumber: 'Los números telefónicos no coinciden',
  display: (count: number) => `${count} ${count === 1 ? 'display' : 'displays'}`,
  buy: 'Comprar',
  charge: 'Cobrar',
  pay: 'Pagar',
  menu: 'Menú',
  myAccount: 'Mi cuenta',
  pendingToComplete: 'Pendiente por completar',
  noAssociatedDevice: 'Ningún dispositivo vinculado',
  stateless: 'Sin estado',
  withoutDate: 'Sin fecha',
  notRegistered: 'No se ha registrado',
  tolvekMarketPlace: 'Tolvek® Marketplace',
  terminalTolvek: 'Terminal Tolvek®',
  invalidName: 'El (los) nombre(s) ingresado(s) no es(son) validos',
  invalidFatherLastName: 'El apellido paterno no es válido',
  invalidMotherLastName: 'El apellido materno no es válido',
  invalidEmail: 'El correo electrónico no es válido',
  emailNotValidated: 'No se ha podido validar su correo',
  emailValidated: 'Su correo ha sido validado correctamente',
  wantToBack: '¿Quieres retroceder?',
  wantToContinue: '¿Quieres continuar?',
  changesWillNotSaved: 'Si sales ahora no se guardarán los cambios actuales.',
  return: 'Regresar',
  exitWithoutUpdate: 'Si, salir sin actualizar',
  areYouSure: '¡Oh no! ¿Estás seguro?',
  dateWillBeDeletedAfter30Days: 'Si decides avanzar, tus datos se eliminarán de forma permanente en 30 días.',
  cancelMyAccount: 'Sí, cancelar mi cuenta',
  pendingToValidate: 'Pendiente por validar',
  myTerminalTolvek: 'Mi Terminal Tolvek®',
  servicesAndCharges: 'Servicios y Recargas',
  yes: 'Sí',
  no: 'No',
  days: {
    simple: (weekDay: WeekDay) => weekDaysSimple[weekDay],
    complete: (weekDay: WeekDay) => weekDayNames[weekDay],
  },
  registering: 'Registrando',
  day: 'Día',
  month: 'Mes',
  year: 'Año',
  hour: 'Hora',
  minute: 'Minuto',
  second: 'Segundo',
  dollarSign: '$',
  percentageSign: '%',
  permissions: {
    writeExternalStorage: {
      title: 'Permisos de almacenamiento',
      message: 'Necesitamos permisos para almacenar el reporte',
      buttonNegative: 'Cancelar',
      buttonPositive: 'OK',
    },
  },
  errorCode: 'Codigo de error : ',
  loadingItems: 'Cargando productos',
  tolvek: 'Tolvek®',
  noAccepted: 'Sin aceptar',
  update: 'actualizar',
  optional: 'Opcional',
  save: 'Guardar',
  understood: 'Entendido',
  coupons: 'Cupones',
  copy: 'Copiar',
  detail: 'Detalle',
  lastTransactions: 'Últimos movimientos',
  see: 'Ver',
  loading: 'Cargando',
  page: (page: number, pages: number) => `Página ${page} de ${pages}`,
  step: (step: number, steps: number) => `Paso ${step} de ${steps}`,
};

export const utilitySubcategory = {
  WATER: 'Agua',
  ELECTRICITY: 'Luz',
  GAS: 'Gas',
  INTERNET_AND_TV: 'Internet y Televisión',
  TOLL: 'Peaje',
  PHONE_POST_PAYMENT: 'Celular Postpago',
  GOVERNMENTAL: 'Gobierno',
  INFONAVIT: 'Infonavit',
  SELLS_BY_CATALOG: 'Ventas por catálogo',
} satisfies Record<UtilitySubcategoryType, string>;

export const billerCategory = {
  UTILITY: 'Pago de Servicios',
  TOP_UP: 'Tiempo Aire',
  GIFT_CARD: 'Tarjetas de Regalo',
  PRODUCT: 'Venta de Producto',
} satisfies Record<BillerCategoryType, string>;

export const weekDays = [
  { day: 'D' },
  { day: 'L' },
  { day: 'M' },
  { day: 'M' },
  { day: 'J' },
  { day: 'V' },
  { day: 'S' },
];

export const datePicker = {
  goToNextMonth: 'Ir al mes siguiente',
  goToPreviousMonth: 'Ir al mes anterior',
  goToNextYear: 'Ir al año siguiente',
  goToPreviousYear: 'Ir al año anterior',
  fromDate: 'De la fecha',
  toDate: 'A la fecha',
};

export const marketplaceCategories = {
  ALCOHOLIC_DRINKS: 'Cervezas y licores',
  DRINKS: 'Bebidas',
  FOOD: 'Abarrotes',
  HOME_CARE: 'Hogar',
  PERSONAL_CARE: 'Cuidado personal',
  PETS: 'Mascotas',
  PHARMACY: 'Farmacia',
  SNACKS: 'Botanas y Dulces',
  CIGARETTES: 'Tabaco',
} satisfies Record<CategoryName, string>;

export const notificationComponent = { discard: 'Descartar' };

export const selectBottomSheet = { select: 'Seleccionar' };

export const months = {
  january: 'enero',
  february: 'febrero',
  march: 'marzo',
  april: 'abril',
  may: 'mayo',
  june: 'junio',
  july: 'julio',
  august: 'agosto',
  september: 'septiembre',
  october: 'octubre',
  november: 'noviembre',
  december: 'diciembre',
};
