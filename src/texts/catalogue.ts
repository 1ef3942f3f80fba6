import type { Product, TaxType } from '@/domain/marketplace/Product';
import { pieces, type Value } from './fragments';

function batteryLevel(level: Value) {
  const percent = Number(level);
  if (percent === 100) return `Batería cargada - ${percent}%`;
  return percent > 15 && percent < 100 ? `Batería - ${percent}%` : `Cargue su batería - ${percent}%`;
}

export const home = {
  whatAreYouGoingToSell: '¿Qué vas a vender?',
  productsWithCard: 'Pago con Tarjeta',
  cellphoneMinutes: 'Tiempo Aire',
  services: 'Pago de Servicios',
  searchHome: 'Buscar en Tolvek',
  giftCards: 'Entretenimiento',
  helloUser: (name: string) => `¡Hola, ${name}!`,
  drawer: {
    clientNumber: (number?: string) => `Número de cliente: ${number || 'Sin número'}`,
    memberSince: (since: string) => `En Tolvek® desde ${since}`,
    doYouWantToLogout: '¿Deseas cerrar sesión?',
    nextTimeYouHaveToLogIn: 'La próxima vez que abras la app tendrás que iniciar sesión de nuevo',
    logout: 'Cerrar sesión',
    help: 'Ayuda',
    myAccount: 'Mi cuenta',
    entries: {
      ORDERS: 'Mis pedidos',
      OFFERS: 'Mis ofertas',
      COUPONS: 'Mis cupones',
      MY_BUSINESS: 'Mis cobros',
      FAVORITES_SEARCH: 'Mis favoritos',
      MY_CREDIT: 'Mi préstamo',
    },
  },
  promotion: 'Promoción',
  unnamedSection: 'N/A',
  creditBanners: {
    PROPAGA: { title: 'Surte ahora, paga después', text: 'Conoce tu préstamo' },
    GIRO: { title: 'Haz crecer tu negocio', text: 'Conoce tu crédito' },
  },
  rechargeBalance: 'Recargar saldo',
  balanceBanner: { actualBalance: 'Saldo actual ', recharge: 'Recargar' },
  lowBalanceWarning: { lowBalance: 'Saldo bajo', rechargeToGetPaidInCash: 'Recarga o no podrás cobrar en efectivo.' },
  validatingWarning: {
    weAreValidating: 'Estamos validando tu alta',
    tolvekWillContactYou: 'En los próximos días, Tolvek® se pondrá en contacto contigo.',
  },
  updateInformation: {
    needToUpdate: '¡Falta actualizar tus datos!',
    useTerminalWithInformation: 'Actualiza tus datos para comenzar a utilizar tu Terminal Tolvek®',
  },
};

export const productsGridModal = {
  order: 'Ordenar',
  filter: 'Filtrar',
  filterResult: 'Resultados de búsqueda',
  LESS_TO_MORE: 'Precio de menor a mayor',
  MORE_TO_LESS: 'Precio de mayor a menor',
  A_TO_Z: 'Nombre (A a la Z)',
  Z_TO_A: 'Nombre (Z a la A)',
  OFFERS: 'Promociones',
};

export const headerSearch = {
  cancel: 'Cancelar',
  chat: 'Escribir a Tolvek por WhatsApp',
  basket: (units: number) => (units > 0 ? `Carrito, ${units}` : 'Carrito'),
  terminal: (amounts: number) => (amounts > 0 ? `Importes por cobrar, ${amounts}` : 'Importes por cobrar'),
};

export const brands = {
  title: 'Marcas',
  overNBrands: (count: Value) => `Más de ${count} marcas`,
  seeAll: 'Ver\ntodas',
  seeAllBrands: 'Ver todas las marcas',
};

export const restock = {
  categories: 'Categorías',
  returnToStart: 'Regresar al inicio',
  priceForProduct: (price: Value) => `Precio por unidad desde ${price}`,
  canBeOfInterest: 'Quizás pueda interesarte…',
  offers: { new: 'Conoce las nuevas', tolvekOffers: 'Ofertas Tolvek', seeAll: 'Ver todas las ofertas' },
  freeShipping: '¡Envío gratis!',
  timeLeftForDelivery: 'Realiza tu compra en ',
  connectMyTerminal: 'Conectar mi Terminal Tolvek®',
  free: 'gratis',
  beginToCollectWithCard: 'Comienza a cobrar con tarjeta',
  clickToLinkTerminal: 'Da clic para vincular tu terminal',
  terminalCard: {
    cardPaymentsArrived: '¡Llegaron los cobros con tarjeta para tu Tienda!',
    cardPaymentDescription:
      'Ya está aquí la Terminal Tolvek® que te permitirá realizar cobros con tarjeta para: \n\n• Compra de productos en tu tienda.\n• Realizar recargas telefónicas.\n• Pago de servicios como: Agua, Luz, Internet y más.\n• Compra de tarjetas de regalo como: Amazon, Netflix, Spotify y más.\n\n¿Qué estás esperando?\nDa el salto que tu tienda necesita',
    getYourTerminal: 'Adquiere tu Terminal Tolvek®',
    iAlreadyHaveTerminal: 'Ya cuento con ella',
    connectingWithYourTerminal: 'Conectando con tu Terminal Tolvek®',
    turnOnYourTerminal: 'Enciende tu Terminal Tolvek® para que tu app pueda emparejarse con ella.',
    turnOnBluetooth: 'Encender el bluetooth del móvil',
    notForNow: 'Ahora no',
    tolvekBluetoothPermissions: 'Permisos para Tolvek®',
    descriptionBluetoothPermissions:
      'Para disfrutar de los beneficios de tu Terminal Tolvek®, necesitamos encender tu bluetooth.',
    selectYourTerminal: 'Selecciona tu Terminal Tolvek® que aparece debajo para continuar.',
    devicesAvailables: 'Dispositivos disponibles:',
    clickAndCollect: 'Da click y comienza a cobrar',
    pairing: 'Emparejando Terminal',
    searchAgain: 'Buscar de nuevo',
    isConnectingToTerminal: 'Se esta conectando tu Terminal Tolvek®. Esto demora solo unos segundos.',
  },
  tpvInformation: {
    errorConnection: '¡Ups!, ¡Houston tenemos un problema!',
    thereWasAError:
      'Parece que hubo un error. Intenta nuevamente o ponte en contacto con nuestro personal especializado.Codigo de Error :',
    connectedSuccessful: '¡Se ha conectado tu Terminal Tolvek®!',
    deviceConnectedSuccessful: 'Tu Terminal se conecto correctamente. ¡Comienza a disfrutar de cobros con tarjeta!',
    batteryLevel,
  },
};

export const productCard = {
  sell: 'Vende/pza',
  buy: 'Compra/pza',
  add: 'Agregar',
  soldOut: 'Agotado',
  display: (count: number) => `Display de ${pieces(count)}`,
  minimumPurchase: (count: Value, unit: string) => `Compra mín. ${count} ${unit}`,
  boughtItems: (quantity: Value, unit: string) => `Compraste: ${quantity} ${unit}`,
  pricePerItem: (price: Value, unit: string) => `${price} c/${unit}`,
  priceBreakdown: {
    suggestedSell: 'Venta sugerida',
    suggestedSellPerUnit: 'Vende por pieza',
    gain: 'Ganancia',
    gainPerUnit: 'Gana por pieza',
    totalToPay: 'Total a pagar',
    priceToBuyPerUnit: 'Compra por pieza',
    subtotal: 'Subtotal',
    taxes: { IVA: 'IVA', IEPS: 'IEPS' } satisfies Record<TaxType, string>,
    creditInterest: 'Comisión del préstamo',
  },
  titleQuantityAvailable: 'Producto sin disponibilidad',
  quantityAvailable: 'Lo sentimos, ya no hay mas piezas disponibles.',
  cancel: 'Entendido',
};

export const quantityControls = { remove: 'Remove product', add: 'Add product', quantity: 'Product quantity' };

export const productDetail = {
  soldOut: 'Espéralo pronto',
  display: (count: number) => `Display con ${pieces(count)}`,
  displaySimple: pieces,
  description: 'Descripción',
  gainPerUnit: 'Ganancia por pieza',
  totalToPay: 'Total a pagar',
  getMinimumPurchaseQuantityText: ({
    displaySize,
    singleDisplayUnit,
    manyDisplayUnit,
  }: Pick<Product, 'displaySize' | 'singleDisplayUnit' | 'manyDisplayUnit'>) =>
    `Compra mín. ${displaySize} ${displaySize > 1 ? manyDisplayUnit : singleDisplayUnit}`,
};

export const bannerFavorite = {
  title: 'Agregado a favoritos',
  subtitle: 'Encuentra este producto en menú Mis favoritos.',
};

export const bannerSuccess = {
  title: 'Contacto añadido',
  subtitle: 'Encuentra este contacto en tu próxima recarga de [compañía]',
};

export const favorites = { empty: 'Sin favoritos', add: 'Agregar a favoritos', remove: 'Quitar de favoritos' };

export const marketplace = {
  posTerminal: 'Terminal Tolvek®',
  invitationAcquirePosTerminal: '¡Adquiere tu nueva Terminal Tolvek®!',
  discoverBenefitsPosTerminal: 'Descubre los beneficios que tenemos para tí',
  allCardsWelcome: '¡Bienvenidas todas las tarjetas!',
  allCardsWelcomeCaption: 'Acepta tarjetas con chip y sin contacto.',
  qrPayments: '¡Pagos con QR!',
  qrPaymentsCaption: 'Acepta pagos con QR y ligas de pago.',
  freeFromCables: 'Libérate de los cables',
  freeFromCablesCaption: 'Conecta tu terminal Tolvek® vía Bluetooth.',
  increaseSales: 'Aumenta tus ventas',
  increaseSalesCaption: 'Incrementa las ventas de tu negocio.',
  evolveYourBusiness: 'Evoluciona tu negocio',
  evolveYourBusinessCaption: 'Ofrece recargas, tarjetas de regalos y pagos de servicios.',
  growYourBusiness: 'Haz crecer tu negocio',
  growYourBusinessCaption: 'Utiliza tu saldo para adquirir nuevos productos en tu tienda Tolvek®.',
  acceptsAllCards: 'Acepta todas las tarjetas',
  bestComissionForYourBusiness: 'La mejor comisión para tu negocio',
  rate: 'Tasa',
  rateCaption: '+IVA por cada venta con todas las tarjetas',
  time: 'Tiempo',
  timeCaption: 'Tus ingresos disponibles en la cuenta de tu elección',
  twentyFourHours: '24 Horas',
  acquireNow: '¡Adquiérela ahora®!',
  terminalProductContent: 'Contenido 1 Terminal Tolvek®',
  seeMore: 'Ver más',
  offers: 'Mis ofertas',
  seeAll: 'Ver\ntodas',
  seeMoreWithQuantity: (count: Value) => `Ver todos (${count})`,
};

export const filterComponent = {
  applyFilter: 'Aplicar filtro',
  clearFilter: 'Limpiar filtro',
  filterLabelCounter: (count: Value) => `(${count})`,
  filterLabelText: (name: string) => `Filtrar por: ${name}`,
};

export const products = { productType: 'Tipo de producto' };

export const sortController = {
  title: 'Ordenar por: ',
  bottomSheet: { loadingOrders: 'Aplicando orden' },
  modal: { message: 'Orden aplicado' },
  saveFrequentContact: '¿Quieres guardar este número?',
  rememberFrequentContact: 'Recordar número para futuras recargas',
  nameInputSaveFrequentContact: 'Nombre de contacto',
  SuccessfullSaveFrequentContact: 'Contacto añadido',
  descriptionSuccessfullSaveFrequentContact: 'Encuentra este contacto en tu próxima recarga de [compañía]',
};

export const recentSearches = {
  search: (term: string) => `Buscar ${term}`,
  forget: (term: string) => `Borrar ${term}`,
};

export const newReleases = { title: 'Lanzamientos', tag: 'Nuevo' };
