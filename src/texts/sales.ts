import { formatPrice, type Pesos } from '@/domain/money';
import {
  isPayingWithCash,
  type AmountType,
  type BillerCategoryType,
  type ClientIdentifierType,
  type FailedReason,
  type PaymentMethod,
  type UtilitySubcategoryType,
} from '@/domain/sales/vocabulary';
import { failedReasonTexts } from './failures';
import { EXAMPLE_EMAIL, type Value } from './fragments';
import { billerCategory, utilitySubcategory } from './shared';

export const detailTPV = {
  advertising1: 'La mejor comisión para tu negocio',
  advertising2: '+ IVA',
  advertising2_1: 'por cada venta',
  advertising3: 'Ingresos disponibles en la cuenta de tu elección',
  advertising4: 'Tasa',
  advertising5: 'Tu dinero en',
  advertising6: 'Con la terminal Tolvek®',
  advertising7: 'acepta tarjetas con chip y sin contacto',
  advertising8: 'Precio por tiempo limitado',
  advertising9: 'Contiene: 1 Terminal Tolvek®',
};

export const payWithCard = {
  title: 'Pago con Tarjeta',
  totalToPay: 'Ganado',
  amountToPay: 'Monto',
  comission: 'Comisiones',
  costOfService: 'Coste servicio',
  paid: 'Cobrado',
  charge: (amount: Pesos) => (Number.isNaN(amount) ? 'Cobrar con tarjeta' : `Cobrar $ ${amount} con tarjeta`),
  serviceName: 'Productos con tarjeta',
};

export const payInCash = {
  title: (billerName: string) => `Venta de ${billerName}`,
  clientOwes: 'El cliente te debe',
  clientPays: 'El cliente te paga',
  returnToClient: 'Devuélvele al cliente',
  alreadyCharged: '¡Listo! Ya he cobrado',
  saleUnknown: 'No sabemos si la venta se registró. Pulsa otra vez para comprobarlo.',
};

export const cardInstructions = {
  firstTitle: 'Tarjeta en la Terminal Tolvek®',
  secondTitle: 'Código PIN',
  thirdTitle: '¡Listo!',
  firstInstruction: 'Pide al cliente que deslice o ingrese su tarjeta en la Terminal Tolvek®',
  secondInstruction: 'Solicita al cliente que introduzca su código PIN',
  thirdInstruction: 'El cliente ya puede retirar su tarjeta',
};

export const successfulSell = {
  title: '¡Pago exitoso!',
  chargeSuccessfully: '¡Cargo exitoso!',
  subTitle: 'Estatus',
  paymentCompletedSuccessfully: 'Pago completado exitosamente',
  amountFormated: (amount: Value) => `$ ${amount}`,
  paymentHasBeenMade: (billerName: string | undefined, amount: Value) =>
    `Se ha realizado el cobro ${billerName ? `de ${billerName} ` : ''}por un monto de $${amount}`,
};

export const scanBarcode = {
  title: (billerName: string) => `Pago de ${billerName}`,
  captureBarcodeInReceipt: 'Captura el código de referencia\nen la factura del cliente',
  captureButton: 'Captura el código de referencia',
  introduceManuallyButton: 'No aparece, introducir a mano',
  scanBarcode: 'Escanea el código de barras',
  titleErrorCapture: '¡Ups! Se agotó el tiempo.',
  descriptionErrorCapture:
    'No se detectó el código correctamente. Puedes volverlo a intentar o ingresarlo manualmente.',
  leftErrorCapture: 'Introducir código',
  rightErrorCapture: 'Volver a escanear',
};

export const payBiller = {
  title: (billerName: string) => `Venta de ${billerName}`,
  chargeAmount: (amount: Value, paymentMethod?: PaymentMethod) =>
    isPayingWithCash(paymentMethod) ? `Pagar ${amount} en efectivo` : `Cobrar ${amount}`,
  charge: (paymentMethod?: PaymentMethod) => (isPayingWithCash(paymentMethod) ? 'Pagar en efectivo' : 'Cobrar'),
  totalToPay: 'Total',
  amountToPay: 'Monto',
  amountSheet: 'Monto a pagar',
  referenceExample: '01234567890123456789012',
  phoneExample: '55 0000 0000',
  pickValueToPay: 'Elige el valor de la recarga',
  comission: 'Comisión',
  serviceValue: 'Valor del pedido',
  referenceNumber: 'Código de referencia',
  error: {
    ACCOUNT_NUMBER: 'El número de cuenta introducido no es correcto.',
    BAR_CODE: 'El código de barras no tiene el formato adecuado.',
    PHONE_NUMBER: 'Revisa que el teléfono introducido es correcto.',
    repeatPhoneNumber: 'Los números de teléfono no coinciden.',
    amount: 'Ingresa un monto válido',
  } satisfies Record<ClientIdentifierType | 'repeatPhoneNumber' | 'amount', string>,
  phoneNumber: 'Ingrese el número telefónico',
  confirmPhoneNumber: 'Confirme el número telefónico',
  successPhone: 'El telefóno es correcto',
  accountNumber: 'Número de cuenta',
  amountGreaterThan: (amount: Value) => `El monto ingresado es mayor a ${amount}`,
  notEnoughBalance: 'No tiene saldo suficiente',
  isTheInfoCorrect: '¡Echemos un ojo!',
  noEditInfo: 'No, editar los datos',
  yesCharge: 'Sí, cobrar',
  makeSureTheAccountNumberIs: 'Asegúrate de que el número de\ncuenta es ',
  makeSureThePhoneIs: 'Asegúrate de que el teléfono es el\n',
  makeSureThePhoneToRechargeIs: 'Asegúrate de que el teléfono a\nrecargar es el ',
  makeSureTheCodeIs: 'Asegúrate de que el código de\nreferencia es ',
  theServiceIs: (service: string) => ` y el servicio es ${service} por un monto de `,
  andTheAmountIs: ' y el monto es de ',
  andTheAmountIsWithAccount: ' y el monto\nes ',
  amountType: { TOTAL: 'Monto Total', PARTIAL: 'Monto Parcial' } satisfies Record<AmountType, string>,
  remainingAmount: (amount: Value) => `Faltarían $ ${amount}`,
  understoodFinish: 'Entendido, terminar',
  paidBill: 'Factura pagada',
  theIntroducedBillIsPaid: 'La factura correspondiente al código de referencia introducido ya fue pagada',
};

export const receiptForm = {
  title: '¿Quieres enviar el comprobante de pago?',
  channelsExplanation: 'Si lo desea el cliente, puedes enviarle un comprobante de pago vía SMS y/o correo electrónico.',
  phoneLabel: 'Ingrese el número telefónico',
  emailLabel: 'Ingrese el correo electrónico',
  dontSend: 'Omitir y salir',
  send: 'Enviar',
  return: 'Regresar',
  placeholders: { email: EXAMPLE_EMAIL, phone: '55 1234 5678 ' },
};

export const receiptSent = {
  sent: '¡Enviado!',
  anSmsHasBeenSentTo: (phone: string) => `Se ha enviado un SMS al\n${phone} con el comprobante de pago`,
  anEmailHasBeenSentTo: (email: string) => `Se ha enviado un email a\n${email} con el comprobante de pago`,
  anEmailAndSmsHasBeenSentTo: (email: string, phone: string) =>
    `Se han enviado un email a\n ${email} y un SMS al\n${phone} con el comprobante de pago`,
};

export const chooseBiller = {
  pleaseCheckTypos: 'Te sugerimos revisar la ortografía y utilizar otros términos en tu búsqueda.',
  isAFrequentCompany: '¿Es una compañía que te solicitan frecuentemente?',
  whichIsTheCompany: '¿Cuál es la compañía?',
  searchCompanies: 'Buscar compañías',
  topFive: 'Top 5',
  allCompanies: 'Todas las compañías',
  noResults: 'Sin resultados',
  noResultsSubTitle: 'Intenta realizar otra búsqueda',
  otherAmount: 'Monto Libre',
  search: { title: 'Realiza tu búsqueda', subTitle: 'Encuentra una gran variedad de\n productos' },
};

export const cashOrCard = {
  howIsTheClientGoingToPay: '¿Cómo va a pagar el cliente?',
  inCash: 'En efectivo',
  withCard: 'Con tarjeta',
  yourCurrentBalanceIs: (balance: Value) =>
    `Tu saldo actual es de $ ${balance} por lo que no podrás cobrar en efectivo un monto superior a esa cantidad.`,
  yourBalanceIsTooLow: 'Tu saldo es muy bajo...',
  theAmountIsLowerThan: (amount: Value) => `Ok, el cobro es inferior a $ ${amount}`,
};

export const failedSell = {
  title: 'Pago fallido',
  chargeRevoke: '¡Cargo rechazado!',
  subTitle: 'Motivo',
  amountFormated: (amount: Value) => `$ ${amount}`,
  chargeNotMade: 'Cobro no realizado',
  thePaymentCouldntBePerformed: (billerName?: string) =>
    `No ha sido posible efectuar el cobro${billerName ? ` de ${billerName}` : ''}.`,
  chargedButNotPaid: (billerName: string, pesos: Pesos) =>
    `No se realizó el pago de ${billerName}, pero la tarjeta fue cobrada por ${formatPrice(pesos)}.`,
};

export const chooseUtilitySubcategory = { whatServiceWillYouPay: '¿Qué servicio vas a cobrar?' };

export const servicePayable = {
  title: (category: BillerCategoryType, subcategory?: UtilitySubcategoryType) =>
    subcategory ? utilitySubcategory[subcategory] : billerCategory[category],
};

export const payTopUp = {
  introduceAnAmountBetween: ({ min, max }: { min: Value; max: Value }) => `Entre $ ${min} y $ ${max}`,
};

export const myBusiness = {
  howToReceiveThePayment: '¿Cómo recibir un pago de servicio?',
  balance: 'Saldo Actual',
  activity: 'Actividad',
  cash: 'Efectivo',
  card: (lastFour: string) => `Tarjeta terminada en ${lastFour}`,
  reference: (reference: string) => `Ref. ${reference}`,
  phoneNumber: (phone: string) => `Tel. ${phone}`,
  thereAreNoTransactions: 'Parece que aún no ha realizado ninguna transacción.',
  transactionsWillAppearHere: 'Cuando haya efectuado alguna transacción, aparecerá en este listado.',
  totalCharged: 'Total Cobrado',
  earnings: 'Ganancias',
  mainTitle: 'Mis Cobros',
  initialDate: 'Fecha Inicial',
  endDate: 'Fecha final',
  today: 'Hoy',
  yesterday: 'Ayer',
  cancelled: 'Cancelado',
  pending: 'Pendiente',
  applied: 'Aplicado',
  noTransactionsFound: 'Sin cobros registrados',
  noTransactionsFoundReason: 'Realiza cobros con tu terminal Tolvek® o ajusta la fecha de tu consulta',
  downloadReport: 'Descargar reporte',
  reportDownloaded: 'Reporte descargado',
  reportDownloadedDescription: 'Se ha descargado correctamente tu reporte de cobros.',
};

export const transactionDetail = {
  business: 'Comercio',
  charged: 'Cobrado',
  serviceCost: 'Coste servicio',
  commissions: 'Comisiones',
  earned: 'Ganado',
  cardFinishedIn: (lastFour: string) => `**** **** **** ${lastFour}`,
  cancelledTransaction: 'Transacción rechazada',
  transactionWasCanceledBecause: (reason?: FailedReason) => {
    const clause = reason && failedReasonTexts[reason];
    return clause ? `Transacción anulada porque ${clause}.` : 'No fue posible conectar con el servicio.';
  },
  identifier: 'Identificador',
  authorizationID: 'ID de autorización',
  date: 'Fecha y hora',
  paymentMethod: 'Método de pago',
  inCash: 'En efectivo',
  reference: 'Referencia',
  phoneNumber: 'Teléfono',
  resendReceipt: 'Reenviar comprobante',
  pendingTransaction: 'Transacción pendiente',
  pendingTransactionReason: 'La transacción está siendo procesada.',
  successfulTransaction: 'Transacción exitosa',
  successfulTransactionReason: 'Se completó exitosamente la transacción.',
  contactSupport: 'Contactar con Soporte',
  creditdAmex: 'Crédito Amex',
  cardPayment: 'Pago con tarjeta',
  debit: 'Débito',
  credit: 'Crédito',
  card: 'Tarjeta',
};

export const commission = {};

export const myTolvekTerminal = {
  tolvekTerminal: 'Mi terminal Tolvek®',
  description: {
    first: 'Estos son los datos de tu ',
    second: ' Deberás vincular tu terminal y tu dispositivo móvil vía Bluetooth para visualizarlos.',
  },
  dropdownPlaceholder: 'Selecciona un tipo',
  linkedDevice: 'Dispositivo vinculado',
  state: 'Estado',
  registerDate: 'Fecha de registro',
  activationDate: 'Fecha de activación',
  depositAccount: 'Cuenta de deposito',
  aboutDepositAccount: 'En esta cuenta depositaremos tus ingresos por cobro con tarjeta de tu ',
  clabeAccount: 'Cuenta CLABE',
  registerClabeAccount: 'Registrar cuenta CLABE',
  repeatClabeAccount: 'Repita su cuenta CLABE',
  registeringAccount: 'Registrando ...',
  textValidation: {
    clabeAccount: 'Ingrese los 18 dígitos de su cuenta CLABE',
    repeatClabeAccount: 'Repita los 18 dígitos de su cuenta CLABE',
  },
  invalidClabeAccount: 'Ingrese una cuenta CLABE valida',
  clabeAccountNoMatch: 'Su cuenta CLABE es diferente a la anterior',
  taxData: 'Datos Fiscales',
  aboutTaxData: 'Con estos datos podrás generar tus factura de las transacciones realizadas en tu app ',
  rfc: 'RFC',
  rfcPlaceholder: 'Ej. XAXX010101AB1',
  postalCodePlaceholder: 'Ej. 53280',
  taxRegime: 'Régimen Fiscal',
  taxRegimes: 'Regímenes fiscales',
  registerFiscalData: 'Registrar Datos Fiscales',
  enterCorrectlyRfc: 'Ingresa correctamente tu RFC',
  enterTwelveDigits: 'Ingrese los 12 dígitos incluyendo la Homo clave',
  fiscalPostalCode: 'Código Postal Fiscal',
  enterCorrectlyPostalCode: 'Ingresa correctamente un código postal',
  declarationOfRealDestination: 'Declaro ser el destinatario real de los recursos',
  selectYourRegime: 'Selecciona tu régimen, por defecto se utilizara el 625',
  willUpdateYourFiscalInformation: 'Se actualizarán tus datos fiscales dentro de nuestra aplicación',
  bank: 'Bancarios',
  fiscal: 'Fiscales',
  updateFiscalData: 'Actualizar datos fiscales',
  policy: { accept: 'Acepto los', termsAndConditions: 'Términos y condiciones de uso' },
};

export const chargeScreen = {
  connected: 'Conectado',
  disconnected: 'No Conectado',
  chargeQuantityBreakdown: 'Ver desglose de cobro',
  quantityToCharge: 'Vas a cobrar',
  commissionBase: 'Comisión Base',
  commissionIva: 'Comisión IVA',
  expectedReceivedQuantity: 'Tu recibes',
  chargeAmount: (amount: Value) => `Cobrar $${amount}`,
  getYourTerminal: 'Adquiere tu Terminal Tolvek®',
  haveTerminalAvailable: 'Ya cuento con ella, ¡Vamos a cobrar!',
  payWithCard: '¡Llegaron a tu negocio los pagos con tarjeta!',
  descriptionTerminal:
    'Con la Terminal Tolvek® puedes aceptar pagos con tarjeta de débito, crédito y vales, ¡a una comisión del 3.5%!\n\n¿Que estás esperando?\n¡Tolvek®, el salto que tu tienda necesita!',
  charge: 'Realizar el cobro',
  ingressTheCard: 'Ingresa la tarjeta',
  askClientForCard: 'Pide al cliente que ingrese, deslice o acerque su tarjeta en la Terminal Tolvek®',
  enterPin: 'Ingresar NIP',
  askClientForPin: 'Solicita al cliente que introduzca su código NIP',
  oneMoment: 'Un momento...',
  validatingCardInfo: 'Estamos validando la información de la tarjeta.',
  oopsSomethingWentWrong: '¡Ups! Algo salió mal',
  serviceNotAvailable: 'El servicio no está disponible en este momento. Por favor inténtalo más tarde.',
  chargeUnknown: 'No sabemos si la tarjeta se cobró.',
  alreadyCharged: 'La tarjeta ya fue cobrada. No la cobres otra vez.',
  signArea: 'Firma del cliente',
  addAmount: 'Agregar monto',
  deleteDigit: 'Borrar dígito',
  finish: 'Terminar',
  done: '¡Listo!',
  clientCanWithdrawCard: 'El cliente ya puede retirar su tarjeta',
  continue: 'Continuar',
  enterYourCVV: 'Ingresa tu CVV',
  askClientToEnterCVV: (cardBrand: string) => `Solicita al cliente que introduzca el CVV detrás de su ${cardBrand}`,
  validateCVV: 'Validar CVV',
  requestSign: 'Solicita a tu cliente que\ndeslice su dedo para firmar',
  maximumAmountAlertTitle: '¡No se puede continuar!',
  maximumAmountAlertDescription: (pesos: Pesos) => `Tu cobro debe ser máximo de ${formatPrice(pesos)} para continuar`,
  minimumAmountAlertTitle: '¡Te falta muy poco!',
  minimumAmountAlertDescription: (pesos: Pesos) => `Tu cobro debe ser mínimo de ${formatPrice(pesos)} para continuar`,
  AmountAlertButton: 'Aceptar',
  proceedToCharge:
    'Procederemos a realizar el cobro una vez pulses "Continuar".\n \nRecuerda que si deseas cancelar la operación debes pulsar "X" desde tu terminal.',
  makeCharge: 'Realizar el cobro',
  complementYourProfile: 'Complementa tu perfil',
  needPersonalAndBankInformation: 'Necesitamos algunos datos personales y bancarios para activar tu terminal',
  acceptThe: 'Acepto el',
  advertisePrivacyPolicy: 'Aviso de Privacidad',
  modalPermissions: {
    title: 'Permisos de conexión',
    description: '¿Permitir a Tolvek® encontrar dispositivos cercanos, se conecte a ellos y determine su ubicación?',
    exitAction: 'Cancelar',
    activateAction: 'Permitir',
  },
  modalCheckStatusSettings: {
    title: 'Configura tu dispositivo',
    description: 'Para disfrutar de los beneficios de tu Terminal Tolvek®, necesitas encender tu bluetooth.',
    exitAction: 'Cancelar',
    activateAction: 'Encender',
  },
};

export const amountsScreen = {
  askDeleteAmounts: '¿Estás seguro que deseas borrar todos los montos agregados?',
  confirmDeleteAmounts: 'Si, borrar montos',
  deleteAll: 'Borrar todo',
  return: 'Regresar',
  noAmounts: 'No tienes montos',
  emptyDescription: 'Los montos que agregues\nlos podrás ver listados aquí',
};

export const tpvTransaction = { title: 'Pago con tarjeta' };

export const registerBusiness = {
  dataUpdatedDescription: 'Tus datos han sido actualizados.Ahora puedes comenzar a disfrutar de tu Terminal Tolvek®.',
  goToCharge: 'Vamos a cobrar',
  bankDataUpdated: '¡Datos bancarios actualizados!',
  bankData: 'Datos bancarios',
  fiscalData: 'Datos de facturación',
  profileUpdated: 'Actualizaste tu perfil',
  addFiscalData: 'Agregar datos de facturación',
  dataUpdated: 'Actualizaste tus datos',
};
