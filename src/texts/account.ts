import { EXAMPLE_EMAIL } from './fragments';

export const contactChannels = { youCanContactBy: 'También puedes contactar vía' };

export const help = {
  contact: 'Contactar',
  callTo: 'WhatsApp',
  messenger: 'Facebook Messenger',
  email: 'Email',
  privacyAndTerms: 'Privacidad y Términos',
  information: 'Información',
  privacyPolicy: 'Política de Privacidad',
  faqs: 'Preguntas frecuentes',
  sendFileLogger: 'Enviar información de sistema',
  termsAndConditions: 'Términos y Condiciones',
  whatsApp: 'WhatsApp',
  instagram: 'Instagram',
  facebook: 'Facebook',
  tolvekVersion: (version: string) => `Tolvek® - Versión ${version}`,
  title: 'Ayuda',
  chat: 'Chatea con nosotros',
};

export const faqs = {
  title: 'Preguntas frecuentes',
  configAccount: {
    title: 'Configuración de la cuenta',
    faqOpenCount: '¿Cómo abro mi cuenta Tolvek®?',
    faqRequestOrder: '¿Cómo realizo mi primer pedido?',
  },
  shipmentsDeliveries: {
    title: 'Envios y entregas',
    productRefund: '¿Cómo hacer el reembolso de un producto?',
    orderNotReceived: 'No recibi mi pedido',
  },
  pricesPaymentsPromotions: { title: 'Precios, pagos y promociones', notDiscountCoupon: 'No me descontaron un cupón' },
};

export const myAccount = {
  accountInformation: 'Información de mi cuenta',
  options: [
    { name: 'Mis datos', description: 'Nombre, correo, teléfono...' },
    { name: 'Mi negocio', description: 'Nombre, giro, dirección...' },
    { name: 'Mi terminal Tolvek®', description: 'Dispositivo, estátus, CLABE...' },
    { name: 'Mis tarjetas registradas', description: 'Visa, Mastercard, vales...' },
  ],
};

export const myAccountInformation = {};

export const myPersonalInformation = {
  myData: 'Mis datos',
  title: 'Completa la información',
  description: {
    initial: 'Estos son tus datos personales que te harán disfruta del ',
    chargeByCard: 'cobro con tarjeta ',
    and: 'y ',
    payServices: 'pago de servicios ',
    withYour: 'con tu ',
  },
  photo: 'Foto',
  name: 'Nombre(s)',
  fatherLastName: 'Apellido paterno',
  motherLastName: 'Apellido materno',
  birthDate: 'Fecha de nacimiento',
  email: 'Correo electrónico',
  phoneNumber: 'Teléfono',
  editPhoto: 'Editar mi foto',
  updateInformation: 'Actualizar mis datos',
  validateEmail: 'Validar correo',
  textValidation: {
    name: 'Ingrese su(s) nombre(s)',
    fatherLastName: 'Ingrese su apellido paterno',
    motherLastName: 'Ingrese su apellido materno',
    birthDate: 'Ingrese su fecha de nacimiento',
    email: 'Ingrese su correo electrónico',
  },
  placeholders: { email: EXAMPLE_EMAIL },
  validatingEmail: 'Validando ...',
  checkYourEmail: 'Revisa tu correo',
  checkTheEmailWeJustSent: (email: string) =>
    `Te hemos enviado un email de \nverificación al correo \n${email}.\n\nSigue las instrucciones que te \nindicamos en el correo para continuar.`,
  notReceivedEmail: 'No recibí el correo, reenviar',
  skip: 'Omitir este paso',
  updating: 'Actualizando ...',
  yetEmailNotValidated: 'Aún no validas tu correo',
  suggestEmailValidate: 'Te sugerimos validar tu correo para que tus datos estén completos',
  validateEmailAgain: 'Si, volver a validar correo',
  atAnotherMoment: 'No, lo haré en otro momento',
  form: {
    labels: {
      name: 'Nombres(s)',
      fatherLastName: 'Apellido paterno',
      motherLastName: 'Apellido materno',
      email: 'Correo electrónico',
    },
    placeholders: { name: 'María', fatherLastName: 'Pérez', motherLastName: 'García', email: EXAMPLE_EMAIL },
    errors: {
      format: {
        name: 'Ingrese su(s) nombre(s)',
        fatherLastName: 'Ingrese su apellido paterno',
        motherLastName: 'Ingrese su apellido materno',
        email: 'Ingrese un correo electrónico con formato correcto',
      },
      missing: {
        name: 'Ingrese su(s) nombre(s)',
        fatherLastName: 'Ingrese su apellido paterno',
        motherLastName: 'Ingrese su apellido materno',
        email: 'Ingrese su correo electrónico',
      },
    },
  },
};

export const myBusinessInformation = {
  myBusiness: 'Mi negocio',
  description: 'Estos son los datos de tu negocio a donde enviaremos todos tus pedidos comprados dentro de ',
  name: 'Nombre',
  commercialBussines: 'Giro',
  address: 'Dirección de envío',
  local: 'Local o Número interior',
  manageMyAccount: 'Gestionar mi cuenta',
  map: 'Mapa',
  editAddress: 'Cambiar la dirección',
  editScreens: {
    addressScreens: {
      selectInputSource: {
        title: 'Dirección del negocio',
        subtitle: '¿Cómo quieres ingresar la dirección?',
        buttons: { realLocation: 'Utilizar mi ubicación actual', manualInput: 'Ingresar manualmente' },
        modal: {
          title: 'Permisos para Tolvek®',
          subtitle: 'Para ofrecerte el mejor servicio necesitamos acceder a tu ubicación',
          buttons: { allowPermissions: 'Permitir servicios de ubicación', notNow: 'Ahora no' },
        },
      },
      permissionsRequired: {
        title: '¡Lo sentimos!',
        subtitle: 'Es necesario habilitar tu ubicación para continuar con el proceso',
        buttons: { understood: 'Entendido' },
      },
      form: {
        title: 'Dirección del negocio',
        subTitle: 'Ingresa la dirección de tu negocio',
        searchPlaceholder: 'Ingresa una dirección',
        button: { confirmLocation: 'Confirmar ubicación', update: 'Actualizar' },
        coverageNotification: {
          title: '¡Ups, zona sin cobertura!',
          subtitle: 'Por el momento no llegamos a esta dirección, intenta con otra.',
        },
        fields: {
          zipCode: 'Código postal',
          state: 'Estado',
          city: 'Municipio o alcaldía',
          colonyOrNeighborhood: 'Colonia',
          street: 'Calle',
          number: 'No.exterior / local',
          interiorNumber: 'No. interior (opcional)',
          searchAddress: 'Referencias (opcional)',
          map: 'Mapa',
          validation: {
            type: {
              text: 'Ingresa texto válido (sin carácteres especiales)',
              textAndNumbers: 'Solo se aceptan texto y números',
              numbers: 'Solo se aceptan números',
            },
            required: 'Campo requerido',
          },
        },
        processing: {
          title: 'Falta un poco',
          subtitle: 'Estamos creando el perfil',
          loading: 'No cierres la app durante este proceso',
        },
      },
    },
  },
};

export const creditCards = {
  registeredCards: 'Mis tarjetas registradas',
  description: 'Estas son las tarjetas que podrás utilizar para tus compras de producto en nuestro ',
  addCreditCard: 'Agregar nueva tarjeta',
  creditCardTypes: 'Crédito, débito o vales',
  deleteCreditCard: '¿Quieres eliminar está tarjeta?',
  deleteDescription:
    'Esta acción no se puede deshacer. Tendrás que agregar nuevamente esta tarjeta para utilizarla en tus compras',
  confirmDeleteCreditCard: 'Si, borrar tarjeta',
  deleteCard: (lastFour: string) => `Eliminar la tarjeta terminada en ${lastFour}`,
  doneIt: '¡Lo hemos hecho!',
  successDeleteCreditCard: 'Se ha eliminado correctamente tu tarjeta.',
};
