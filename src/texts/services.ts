import { DEPOSIT_ACCOUNT } from '@/config/depositAccount';
import type { Value } from './fragments';

export const balanceRechargeInstruction = {
  one: 'Acude a tu banco o tienda de conveniencia.',
  two: 'Menciona que realizarás un pago y proporciona los siguientes datos:',
  three: 'Realiza tu pago por la cantidad deseada.',
};

export const balanceRecharge = {
  titleAccountNumber: 'Número de Cuenta CLABE',
  accountNumber: DEPOSIT_ACCOUNT.clabe,
  currentBalance: 'Saldo actual',
  howToRechargeBalance: '¿Cómo recargar mi saldo?',
  titleBeneficiary: 'Beneficiario',
  beneficiary: DEPOSIT_ACCOUNT.holder,
  titleDestinationBank: 'Banco destino',
  destinationBank: DEPOSIT_ACCOUNT.bank,
  description: 'No olvides proporcionar el número de referencia que se te proporcionó.',
  note: 'Nota: Recuerda guardar tu comprobante en caso de requerir alguna aclaración.',
  descriptionTime: '¡Listo! Tu pago se verá reflejado dentro en un máximo de 72 horas hábiles.',
};

export const serviceAndChargesWelcomeScreen = {
  receivePaymentsComission: {
    title: 'Recibe una ganancia por cada pago realizado',
    description: 'Sin costo extra para ti',
  },
  buttonText: 'Activa el servicio',
  terms: {
    start: 'Al continuar aceptas el ',
    privacyLink: 'Aviso de Privacidad',
    and: ' y los ',
    termsLink: 'Términos y Condiciones',
  },
  activateService: 'Activa el servicio',
};

export const serviceAndChargesChargeScreen = {
  concept: 'Concepto',
  title: 'Cobrar en efectivo',
  description: 'Solicita a tu cliente el total en efectivo',
  gains: (amount: Value) => `Tu ganancia ${amount}`,
  reference: 'Referencia',
};

export const serviceAndChargesChargeResult = {
  successLegend: 'Se completó exitosamente la transacción.',
  errorLegend: 'No fue posible realizar la transacción.',
  duplicatedTransactionLegend: 'No procesada. Transacción duplicada.',
  reference: 'Referencia',
  pin: 'Código PIN',
  serviceTotal: 'Total de servicio',
  commission: 'Comisión',
  total: 'Total pagado',
  concept: 'Concepto',
  paymentMethod: 'Método de pago',
  shareButton: 'Compartir comprobante',
  omitButton: 'Omitir y salir',
  cash: 'Efectivo',
  payToService: (service: string) => `Pago de ${service}`,
  authorizationNumber: 'No. de autorización',
  notAvailable: 'N/A',
};

export const serviceAndChargesReference = {
  label: 'Código de barras o No. de servicio',
  description: 'La referencia puede variar entre servicios, ingresa el número de servicio o el código de barras.',
  button: 'Localiza las referencias',
  validations: {
    min: (count: Value) => `La referencia debe contener mínimo ${count} caracteres`,
    max: (count: Value) => `La referencia debe contener máximo ${count} caracteres`,
    validReference: 'Por favor ingrese una referencia válida',
    onlyNumber: 'La referencia sólo puede contener números',
    alphanumeric: 'La referencia puede contener números y letras',
    invalid: 'Referencia no válida',
  },
};

export const serviceAndChargesPaymentDetail = {
  title: 'Pago de servicios',
  availableBalance: 'Saldo disponible',
  company: 'Compañía',
  paymentDetail: 'Detalle del pago',
  quantityLegend: 'La cantidad puede ser modificada',
  amountToPay: 'Monto a pagar',
  reference: 'Referencia',
  serviceTotal: 'Total de servicio',
  pin: 'Código PIN',
  concept: 'Concepto',
  commission: 'Comisión',
  totalToPay: 'Total a pagar',
  yourGain: 'Tu ganancia',
  button: (amount: Value, isTopUp: boolean) => `Confirmar ${isTopUp ? 'recarga' : 'pago'} por ${amount}`,
  warning: {
    title: 'Tu saldo se está agotando',
    description: 'Disponible para realizar pagos es de ',
    button: 'Recargar saldo',
  },
  error: {
    title: (balance: Value) => `Tu saldo es de ${balance}`,
    description: 'Fondea tu cuenta para efectuar pago de servicios en efectivo.',
  },
  phoneNumber: 'Número celular',
};

export const serviceAndChargesBanksList = {
  screenTitle: 'Depósito en banco',
  generateReferenceScreenTitle: 'Generar referencia de pago',
  title: 'Recarga en ventanilla del banco',
  description: 'Realiza el depósito por la cantidad que necesites en los siguientes bancos',
  button: 'Registra tu depósito aquí',
  bank: {
    branch: 'Sucursal',
    accountNumber: 'No. Cuenta',
    clabe: 'CLABE',
    accountName: 'Beneficiario',
    stepOne: { title: 'PASO 1', description: 'Acude a una sucursal del banco seleccionado' },
    stepTwo: { title: 'PASO 2', description: 'Comparte estos datos en ventanilla y realiza el pago' },
    stepThree: {
      title: 'PASO 3',
      description: 'Guarda tu comprobante e ingresa a la app para registrar tu pago y verlo en saldo disponible',
    },
  },
};

export const serviceAndChargesBankDeposit = {
  screenTitle: 'Registrar pago',
  title: 'Datos del comprobante de banco',
  modal: {
    title: 'Confirma los datos',
    subtitle: 'Verifica que sean los de tu comprobante',
    legend: 'Recuerda conservar tu comprobante',
  },
  amount: 'Monto',
  reference: 'Referencia o folio',
  depositDate: 'Fecha de depósito',
  depositTime: 'Hora de depósito',
  bank: 'Banco',
  selectBank: 'Seleccione un banco',
  verify: { bank: 'Verifica que sea el banco donde depositaste', amount: 'Verifica que la cantidad sea idéntica' },
};

export const serviceAndChargesShareProofOfPayment = {
  title: '¿Quieres enviar el comprobante de pago?',
  subtitle: 'Puedes enviar al cliente un comprobante de pago vía SMS y/o correo electrónico.',
  phoneLabel: 'Ingrese el número telefónico',
  emailLabel: 'Ingrese el correo electrónico',
  sendButton: 'Enviar',
  omitButton: 'Omitir y salir',
  errorShare: 'Servicio no disponible por el momento, favor de intentar más tarde',
};

export const serviceAndChargesShareSuccess = {
  title: '¡Enviado!',
  subtitle: 'Comprobante de pago enviado a',
  button: 'Finalizar',
};

export const balance = {
  availableBalance: 'Saldo disponible',
  addFound: 'Recargar saldo',
  seeMovements: 'Ver movimientos',
  airTime: 'Tiempo aire',
  services: 'Servicios',
  addAirTime: 'Recargar tiempo aire',
  payServices: 'Pagar servicios',
  imagesInfo: 'Las marcas y logos aquí mencionados son de la exclusiva titularidad de quien detenta su registro.',
};

export const serviceAndChargesBillersScreen = {
  selectCompany: 'Seleccione la compañía',
  onEmpty: { title: 'Sin resultados', description: 'No encontramos resultados para tu búsqueda' },
  payService: (service: string) => `Pagar ${service}`,
};

export const serviceAndChargesScanBarcodeScreen = {
  localizeReference: 'Localizar referencia',
  enterReference: 'Ingresar referencia a mano',
  title: 'Escanea el código de barras del recibo',
};

export const scanReferenceModal = { defaultLabel: 'Localizar referencia', understand: 'Entendido' };

export const serviceAndChargesPaymentResult = {
  title: '¡Ups! Algo salió mal',
  description: 'El servicio no está disponible en este momento. Por favor inténtalo más tarde.',
  retyButton: 'Reintentar',
};

export const serviceAndChargesAddFoundsScreen = {
  title: 'Recargar saldo',
  body: {
    title: 'Métodos de recarga',
    description: 'Tu abono se reflejará en saldo disponible. Elige cómo quieres hacer tu abono.',
  },
};

export const serviceAndChargesSPEITransferScreen = {
  title: 'Transferencia SPEI',
  cardInfo: {
    cableAccount: 'Cuenta CLABE',
    bank: 'Banco',
    beneficiary: 'Beneficiario',
    duzurirer: 'Tolvek (Comisiones)',
  },
  tooltip: 'La CLABE se ha copiado',
  step: {
    one: { title: 'PASO 1', description: 'Da de alta tu cuenta CLABE en la app o sitio web de tu banco' },
    two: {
      title: 'PASO 2',
      description: 'Transfiere la cantidad que quieres abonar a tu saldo para realizar pago de servicios',
    },
    three: { title: 'PASO 3', description: 'Tu pago se verá reflejado al momento en saldo disponible' },
  },
};

export const serviceAndChargesBankBranchScreen = { title: 'Depósito en banco' };

export const ServiceAndChargesActivateSuccessScreen = {
  title: '¡Listo, ofrece pagos de servicios y recargas de tiempo aire!',
  description: 'Agrega saldo y comienza a recibir ganancias por cada cobro',
  button: 'Comenzar',
};

export const ServiceAndChargesActivateErrorScreen = {
  title: '¡Ups! Algo salió mal',
  description: 'El servicio no está disponible en este momento. Por favor inténtalo más tarde.',
  button: 'Continuar después',
};

export const serviceAndChargesRegisterPaymentSuccessScreen = {
  title: '¡Listo tu depósito\n se ha registrado!',
  description: 'En un lapso no mayor a 36 hrs verás reflejado tu nuevo saldo.',
  button: 'Finalizar',
};

export const ServiceAndChargesActivateFormScreen = { title: 'Completa la información' };

export const serviceAndChargesRegisterPaymentPendingScreen = {
  title: 'Estamos terminando de configurar tu cuenta',
  description: 'Esto puede tardar unos minutos',
  button: 'Seguir comprando',
};

export const serviceAndChargesRegisterPaymentErrorScreen = {
  title: '¡Ups! Algo salió mal',
  description: 'El servicio no está disponible en este momento. Por favor inténtalo más tarde.',
  button: 'Regresar',
};

export const serviceAndChargesCommon = {
  reference: 'Referencia',
  foundAmount: 'Monto de recarga',
  paymentMethod: 'Método de pago',
  deposits: 'Depósitos',
  choseAddFoundsMethod: 'Elige cómo quieres recargar',
  emptyListTitle: 'Sin depósitos',
  emptyListDescription: 'Encuentra aquí los pagos registrados hechos en ventanilla del banco',
  yourProfit: 'Tu ganancia',
  payService: (service: string) => `SERVICIO: Pago de ${service}`,
  airTime: (company: string) => `TIEMPO AIRE: Recarga de ${company}`,
  canceled: 'Cancelado',
  pending: 'Pendiente',
  emptyTransactions: {
    title: 'Sin movimientos',
    description: 'Los pagos de servicios y tiempo aire los encontrarás aquí.',
  },
  month: 'Mes',
  unknown: 'Desconocido',
  reciept: 'Comprobante',
};

export const paymentServices = {
  topUp: {
    tab: { name: 'Tiempo Aire' },
    header: { title: 'Recarga de tiempo aire' },
    screens: {
      subCategory: { list: { title: 'Elige una opción' } },
      phoneNumber: {
        inputs: {
          first: 'Número celular',
          second: 'Confirma el número celular',
          helperText: {
            length: 'La longitud del número ingresado no es de 10 dígitos',
            match: 'Los números ingresados no coinciden',
          },
        },
      },
    },
  },
  utility: { tab: { name: 'Servicios' } },
  enterteniment: { tab: { name: 'Entretenimiento y ventas' } },
};

export const serviceAndChargesMovementsScreen = {
  title: 'Movimientos',
  yourProfitOf: 'Tu ganancia de ',
  filterByMonth: 'Filtrar por mes',
  removeFilter: 'Quitar filtro',
  tooltip: 'Total de ganancias obtenidas, se reflejan directamente en el saldo disponible.',
  today: 'Hoy',
  yesterday: 'Ayer',
  serviceLabel: (biller: string) => `Pago de ${biller}`,
  airTimeLabel: (biller: string) => `Recarga de ${biller}`,
  gain: 'Ganancia',
  canceled: 'Cancelado',
  pending: 'En proceso',
  startBalance: 'Saldo inicial',
  finalBalance: 'Saldo final',
  proofOfPayment: 'Ver comprobante',
  selectMonth: 'Seleccionar mes',
};

export const serviceAndChargesTransactionDetailScreen = { connectWithSupport: 'Conectactar con soporte' };

export const serviceAndChargesSearchTransactionScreen = {
  contentSearchInfoMessage: {
    empty: { title: 'Sin resultados', description: 'Intenta realizar otra búsqueda' },
    search: { title: 'Realiza tu búsqueda', description: 'Busca por fecha o compañía' },
  },
  searchInputPlaceholder: 'Buscar movimientos',
  cancelLabel: 'Cancelar',
};

export const serviceAndChargesHomeNotification = {
  win: 'Ganaste ',
  pendingTransaction: {
    title: 'Transacción pendiente',
    description: 'Por favor confirmar el estado en la lista de movimientos',
  },
  successUtility: { title: 'Tu ganancia', description: ' por realizar este pago de servicio.' },
  successTopUp: { description: ' por realizar esta recarga de tiempo aire.' },
};

export const serviceAndChargesPendingTransactionScreen = {
  title: 'Estamos procesando la transacción',
  description: 'Puede demorar hasta 2 minutos, consulta el estatus en Movimientos.',
  goBackButton: 'Regresar',
  understand: 'Entendido',
};

export const serviceControls = {
  refreshBalance: 'Actualizar saldo',
  scan: 'Escanear código de barras',
  torch: 'Linterna',
  cameraRefused: 'Error',
  referencePicture: 'Dónde está la referencia en el recibo',
  copyClabe: 'Copiar CLABE',
  aboutProfit: 'Acerca de tu ganancia',
  searchContact: 'Buscar contacto',
  speiTransfer: 'Transferencia SPEI',
  bankCounter: 'Ventanilla de sucursal bancaria',
};
