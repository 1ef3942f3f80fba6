import { TOLVEK_CONTACT_PHONE } from '@/config/contact';
import type { ValidationType } from '@/domain/session/accessCode';
import type { BusinessCategory } from '@/domain/shop';

export const walkthrough = {
  slides: {
    step1: {
      title: '1,2,3\n precios para abajo,\ntu lana para arriba',
      description: [{ text: '¡Ya diste el salto con Tolvek®!\nTu aliado para abastecer tu tienda.' }],
    },
    step2: {
      title: 'Surte tu tienda\ndesde tu celular',
      description: [{ text: 'Agrega a tu carrito cientos de\nproductos multicategoría\n¡Y gana más!' }],
    },
    step3: {
      title: 'Programa tu pedido,\nsuma el cuponcito',
      description: [{ text: '¡Y paga en efectivo cuando llegue!' }],
    },
    step4: {
      title: 'Lo llevamos\nhasta tu tienda',
      description: [{ text: 'Ahórrate el envío y recíbelo al\nsiguiente día.' }],
    },
  },
  letsBegin: '¡Comencemos!',
};

export const validatePhone = {
  validateYourPhone: 'Ingresa tu teléfono',
  sendSms: 'Enviar vía SMS',
  sendWhatsapp: 'Enviar vía WhatsApp',
};

export const validateAccessCode = {
  yourPhoneNumber: 'Tu teléfono móvil',
  theCodeIsIncorrect: 'El código es incorrecto',
  yourCode: 'Tu Código',
  validateTheCodeThatWeSent: (channel: ValidationType) => `Introduce el código que te enviamos vía ${channel}`,
  resendTheCodeIn: (seconds: number) =>
    `¿No lo recibiste?\nVuelve a solicitarlo en 00:${String(seconds).padStart(2, '0')}`,
  exceededTheNumberOfTries: 'Has excedido el número de intentos',
  introduceMyPhoneAgain: 'Volver a introducir mi teléfono',
  introduceYourPhoneAgain: 'Vuelve a introducir tu número de\nteléfono y te enviaremos un SMS para\nvalidarlo',
  resend: (channel: string) => `Volver a enviar ${channel}`,
  toTheNumber: 'al número: ',
};

export const checkCoverage = {
  title: 'Validemos tu cobertura',
  confirmLocation: 'Confirmar ubicación',
  zipCode: 'Código postal',
  errorZipCodeEmpty: 'Introduce el código postal',
  errorZipCodeInvalid: 'Introduce un código postal válido',
  errorPermissionsLocation: 'Error al acceder a tu ubicación',
  description:
    'Queremos ofrecerte un excelente servicio y para ello vamos a validar si tenemos nuestro servicio en tu zona.',
  location: { request: 'Permitir servicios de ubicación', notForNow: 'Ahora no' },
  validateCoverage: 'Validar cobertura',
  missingABit: 'Falta un poco',
  weAreCheckingYourCoverage: 'Estamos validando tu cobertura',
  ready: '¡Listo!',
  youAreInsideCoverage: 'Estas dentro de nuestra cobertura.\nLlegó la hora de dar el salto a tu tienda.',
  ourError: '¡No eres tú,\nsomos nosotros!',
  somethingWentWrong: 'Parece que algo salió mal.\nPrueba intentando de nuevo.',
  startRegister: 'Comenzar registro',
  textModal: 'Para ofrecerte el mejor servicio,\nnecesitamos acceder a tu ubicación',
  weHaventArrived: 'Aún no hemos llegado',
  weAreWorkingOnIt:
    'Lo sentimos, estamos trabajando para llegar a tu tienda. Esperamos verte muy pronto.\n\nSíguenos en nuestras redes sociales para enterarte de nuestras próximas aperturas.',
  toKnowOurWebsite: 'Conoce nuestro sitio web',
  tolvekPermissions: 'Permisos para Tolvek®',
  notFoundLocations: 'No se encontraron direcciones de acuerdo a tu ubicación',
};

export const alreadyClient = {
  title: '¿Ya eres cliente Tolvek®?',
  description:
    'Si ya eres parte de la familia Tolvek®, ingresa tu número de cliente para comenzar a disfrutar de los beneficios.',
  clientId: 'Número de cliente',
  errorClientIdEmpty: 'Ingresa tu número de cliente',
  errorclientIdInvalid: 'El número de cliente ingresado no es correcto',
  errorclientIdAlreadyUsed: 'El número de cliente ingresado ya tiene una cuenta validada',
  doNotKnowMyClientId: 'No conozco mi número de cliente',
  daysYouGetVisits: '¿Qué días te visita nuestro aliado?',
  selectOneDayOfTheWeek: 'Seleccione un día de la semana',
  skipModal: {
    areYouSure: '¿Estás seguro?',
    modalDescription:
      'Te recomendamos que te registres con tu número de cliente Tolvek® para obtener mayores beneficios.',
    goBack: '¡Ok, regresemos!',
    contactUs: 'Escríbenos para recibir apoyo',
    skip: 'Omitir',
  },
  helpModal: {
    hereYouGo: '¡Aquí lo tienes!',
    modalDescription: 'Búscalo en uno de tus tickets de compra Tolvek®.',
    contactUs: 'Escríbenos para recibir apoyo',
  },
};

export const register = {
  title: 'Crea tu contraseña Tolvek®',
  email: 'Email',
  createAccount: 'Crear cuenta',
  securityBad: 'Seguridad: Mala',
  securityGood: 'Seguridad: Muy buena',
  securityTips:
    'Mejora la seguridad de tu contraseña introduciendo: 8 caracteres, una mayúscula, una minúscula y un número.',
  modalTitle: '¿Seguro que deseas salir?',
  modalDescription: 'Si sales ahora, se perderá todo el progreso en la subida de documentación.',
  alreadyHaveAccount: 'Ya tengo una cuenta',
  whenYouSelectCreateAccount: 'Al "Continuar", aceptas la ',
  privacyPolicy: 'Política de privacidad',
  andThe: 'y los ',
  termsAndConditions: 'Términos y Condiciones',
};

export const registerComplete = {};

export const login = {};

export const uploadIdentification = { INE: 'INE', PASSPORT: 'Pasaporte', DRIVING_LICENSE: 'Licencia' };

export const serviceNotAvailable = {
  WeAreSorry: 'Lo sentimos',
  serviceNotAvailable: 'El servicio no está disponible inténtalo más tarde',
  goBack: 'Volver al inicio',
};

export const yourShopMap = {
  orUseYourLocation: 'Usa tu ubicación actual',
  enterManually: 'Ingresar manualmente',
  itDoesNotAppearIntroduceManually: 'No aparece, introducir manualmente',
  orIntroduceManually: 'O introducir manualmente',
  sorryWeCouldntFind: (query: string) => `Lo sentimos, no encontramos resultados para "${query}".`,
  makeSureTheQueryIsCorrect:
    'Comprueba que la búsqueda esté bien escrita. Prueba a añadir una ciudad, un estado o un código postal.',
  searchTheAddress: 'Busca la dirección',
};

export const contactWithTolvek = {
  helpUsUnderstandYourSituation: 'Ayúdanos a entender tu situación',
  pleaseContactUsToHelpYou: `Ponte en contacto con nosotros al ${TOLVEK_CONTACT_PHONE.replace(/[()]/g, '')} y te ayudaremos a entrar en Tolvek®.`,
  callTheTolvekContact: `Llamar al ${TOLVEK_CONTACT_PHONE}`,
};

export const almostThere = {
  title: 'Ya casi estamos...',
  inOrderToStartUsingTolvek: 'Para empezar a utilizar todos los servicios de Tolvek®, nos faltan un par de pasos.',
  makeSureYouHave: 'Asegúrate de tener a la mano:',
  identificationDocument: 'Documento de identidad',
  inePassportOrLicense: 'INE, pasaporte o licencia de conducir',
  yourShopAddress: 'Dirección de tu tienda',
  rfcOptional: 'RFC (opcional)',
};

export const seeYouSoon = {
  title: '¡Vuelve pronto!',
  weHopeToSeeYouSoon:
    'Esperamos verte pronto para que puedas empezar a beneficiarte de todos los servicios de Tolvek®.',
  ifYouNeedHelp: 'Si necesitas ayuda para terminar el proceso, contacta con nosotros al: \n',
  weWillSolve: ' y te resolveremos',
  anyProblem: 'cualquier problema.',
};

export const selectIdentification = {};

export const yourData = {};

export const yourShopAddress = {
  addYourShopAddress: 'Ingresa la dirección de tu negocio',
  validateThatYourAddressIsCorrect: 'Valida que tu dirección sea correcta',
  validateAddress: 'Valida tu dirección',
  editAddress: 'Editar dirección',
  knowYouStore: 'Conozcamos tu tienda',
  addYourShopName: 'Conozcamos tu tienda',
  youCanGetRecommendations: 'Así podrás obtener recomendaciones para aumentar tus ventas.',
  selectYourShopRole: 'Selecciona un giro',
  saving: 'Guardando...',
  weAreCreatingYourAccount: '¡Estamos creando tu cuenta Tolvek®!',
  youHaveGotIt: '¡Ya eres parte de\nTolvek®!',
  youHaveCompletedTheRegister:
    'Has completado el proceso de registro.\nEstás listo para dar el salto que tu tienda necesita.',
  letsBegin: 'Ok, comencemos',
  placeholder: (example: string) => `p. ej. ${example}`,
  form: {
    labels: {
      street: 'Calle',
      number: 'Número exterior',
      zipCode: 'Código postal',
      colonyOrNeighborhood: 'Colonia',
      state: 'Estado',
      interiorNumber: 'Número interior (opcional)',
      delegation: 'Delegación o municipio',
    },
    placeholders: {
      street: 'Calle',
      number: 'Número exterior',
      zipCode: 'Código postal',
      colonyOrNeighborhood: 'Colonia',
      state: 'Estado',
      interiorNumber: 'p. ej. Int 10A',
      delegation: 'p. ej. Ciudad de México',
    },
    errors: {
      format: {
        street: 'Introduce una calle válida',
        number: 'Introduce un número exterior válido',
        zipCode: 'Introduce un código postal válido',
        colonyOrNeighborhood: 'Introduce una colonia válida',
        state: 'Introduce un estado válido',
        interiorNumber: 'Introduce un número interior válido',
        delegation: 'Introduce una delegación/municipio válida',
      },
      missing: {
        street: 'Introduce la calle',
        number: 'Introduce un número exterior',
        zipCode: 'Introduce un código postal',
        colonyOrNeighborhood: 'Introduce la colonia',
        state: 'Introduce el estado',
        interiorNumber: 'Introduce tu local o número interior',
        delegation: 'Introduce la delegación/municipio',
      },
    },
  },
  postalCodeWarning: {
    title: 'Código Postal fuera de cobertura',
    body: 'Lo sentimos el CP de la ubicación seleccionada esta fuera de cobertura',
  },
};

export const checkYourMessages = {};

export const accountCreated = { title: '¡Súper!', weHaveCreatedYourAccount: 'Ya hemos creado tu cuenta en Tolvek®' };

export const documentPicker = {};

export const selfiePicker = {};

export const termsAndPrivacy = {};

export const allSet = {
  title: '¡Ya eres parte de Tolvek®!',
  youAreReady: 'Has completado el proceso de registro.\nEstás listo para dar el salto que tu tienda necesita.',
  okStart: 'Ok, comencemos',
};

export const welcomeBack = {
  doYouWantToContinue: 'Es momento de que termines tu registro para que des el salto.',
  weLoveToHaveYouBack: '¡Qué gusto verte de nuevo!',
};

export const reactivateAccount = {
  doYouWantToContinue: 'Si decides continuar podrás recuperar la información de tu cuenta.',
  weLoveToHaveYouBack: '¡Nos encanta tenerte de vuelta!',
};

export const permission = {};

export const yourShop = {
  selectACategory: 'Selecciona un giro',
  categories: {
    GROCERY_STORE_AND_MISCELLANEOUS: 'Abarrotes / miscelánea',
    CREAMERY: 'Cremería',
    CANDY_STORE_AND_RAW_MATERIALS: 'Dulcería / materias primas',
    PHARMACY_WITH_MINI_MARKET: 'Farmacia con minisúper',
    PHARMACY_WITHOUT_MINI_MARKET: 'Farmacia sin minisúper',
    MINI_SUPERMARKET: 'Minisuper',
    BAKERY_AND_CANDY_STORE: 'Panadería',
    STATIONARY: 'Papelería',
    STAND: 'Puesto',
    ICE_AND_NON_ALCOHOLIC_BEBERAGES_STORE: 'Venta de bebidas no alcohólicas',
    BEER_SELLING: 'Venta de cerveza',
    CIGARETTE_SELLING: 'Venta de cigarros, puros y tabaco',
    GREENGROCERY: 'Verdulería',
    LIQUOR_STORE: 'Vinatería y licorería',
  } satisfies Record<BusinessCategory, string>,
  form: {
    labels: { name: 'Nombre de la tienda', category: 'Giro de la tienda' },
    placeholders: { name: 'p. ej. Tienda La Victoria', category: 'Selecciona un giro' },
    errors: {
      format: { name: 'El formato del nombre no es válido', category: 'El formato del giro no es válido' },
      missing: { name: 'Introduce el nombre de la tienda', category: 'Introduce el giro de la tienda' },
    },
  },
};
