export interface FaqEntry {
  /** Not unique. */
  faqId: string;
  /** The section's title, on its first entry alone. */
  sectionFaq: string;
  faq: string;
  answer: string;
  /** The card starts open. */
  open: boolean;
  attention: string;
  description: string;
  /** Never shown, nor is `additionalReminder`. */
  reminder: string;
  instructions: string[];
  specialInstructions: { additionalInstructions: string[]; steps: string[] }[];
  additionalReminder: string;
  disclaimer: string;
}

export interface FaqSection {
  idSection: number;
  section: string;
  faqs: FaqEntry[];
}

type Written = Pick<FaqEntry, 'faqId' | 'faq' | 'answer'> & Partial<FaqEntry>;

const section = (idSection: number, title: string, entries: Written[]): FaqSection => ({
  idSection,
  section: title,
  faqs: entries.map((entry, index) => ({
    sectionFaq: index === 0 ? title : '',
    open: false,
    attention: '',
    description: '',
    reminder: '',
    instructions: [],
    specialInstructions: [],
    additionalReminder: '',
    disclaimer: '',
    ...entry,
  })),
});

const numbered = (...steps: string[]) => steps.map((step, index) => `${index + 1}. ${step}`);

export const faqContent: { data: FaqSection[] } = {
  data: [
    section(1, 'Surte tu tienda', [
      {
        faqId: '1E',
        faq: '¿Cómo hago un pedido?',
        answer: 'Lo haces desde la app y te lo llevamos a tu tienda.',
        instructions: numbered(
          'En "Comprar", busca tus productos y agrégalos al carrito.',
          'Abre el carrito, revisa las cantidades y toca "Siguiente".',
          'Elige el día de entrega, revisa el total, escoge cómo pagar y toca "Confirmar pedido".',
        ),
        disclaimer: 'Hay una compra mínima. El carrito te dice cuánto te falta para alcanzarla.',
      },
      {
        faqId: '2E',
        faq: '¿Cómo sé qué productos hay disponibles?',
        answer:
          'En "Comprar" puedes verlos por categoría o por marca, o escribir su nombre en el buscador.\n\nSi algo se agota antes de que confirmes, te avisamos en el carrito.',
      },
      {
        faqId: '3E',
        faq: '¿Cómo uso un cupón?',
        answer: 'El cupón se aplica al final de tu compra, antes de confirmar el pedido.',
        instructions: numbered(
          'Llena tu carrito y elige el día de entrega.',
          'En "Resumen de la compra", toca "Ver cupones disponibles".',
          'Selecciona un cupón de la lista y toca "Aplicar".',
        ),
        specialInstructions: [
          {
            additionalInstructions: ['Si tienes un código que no aparece en la lista:'],
            steps: [
              'a) Toca "Ver cupones disponibles".',
              'b) Escribe el código en "Cupón de descuento".',
              'c) Toca "Aplicar".',
              'd) Revisa que el descuento aparezca en tu total.',
            ],
          },
        ],
        disclaimer: 'Cada cupón tiene sus condiciones y puede no aplicar a todos los productos.',
      },
    ]),
    section(2, 'Tu Terminal Tolvek®', [
      {
        faqId: '1D',
        faq: '¿Cómo consigo una terminal?',
        answer:
          'Se compra en la app, como cualquier otro producto, y llega con tu pedido.\n\nSi no la encuentras, escríbenos desde "Ayuda".',
      },
      {
        faqId: '2D',
        faq: '¿Qué tarjetas acepta?',
        answer: 'Tarjetas de débito y de crédito Visa, Mastercard y American Express, con chip o sin contacto.',
      },
      {
        faqId: '3D',
        faq: '¿Cómo conecto la terminal a mi celular?',
        answer: 'Se conecta por Bluetooth. Ten los dos a la mano.',
        instructions: numbered(
          'Revisa que la terminal tenga batería.',
          'Enciéndela y déjala junto a tu celular.',
          'Activa el Bluetooth de tu celular.',
          'Activa también la ubicación.',
          'En la app, abre "Cobrar".',
          'Si es tu primera vez, registra tus datos y tu cuenta CLABE.',
          'Toca "Conectar mi Terminal Tolvek®".',
          'Sigue las indicaciones y acepta los permisos que te pida el celular.',
          'Elige tu terminal en la lista y toca "Continuar".',
          'Espera unos segundos mientras se conecta.',
          'Toca "Terminar". Ya puedes cobrar.',
        ),
        disclaimer:
          'Si no se conecta, inténtalo de nuevo. Si sigue sin conectarse, escríbenos con el código de error que veas.',
      },
      {
        faqId: '4D',
        faq: '¿Dónde veo mis cobros?',
        answer: 'Todos quedan guardados en "Mis cobros".',
        instructions: numbered(
          'Abre "Menú".',
          'Toca "Mis cobros". Verás los de hoy.',
          'Para ver otros días, toca "Hoy" y elige el primer día y el último, hasta tres meses.',
          'Toca un cobro para ver su detalle o reenviar su comprobante.',
          'Toca "Descargar reporte" para guardarlos en una hoja de cálculo.',
        ),
      },
      {
        faqId: '5D',
        faq: '¿Cuándo me depositan mis ventas?',
        answer:
          'Tus cobros con tarjeta se depositan en la cuenta CLABE que registraste.\n\nSi tienes dudas del plazo o un depósito no te llega, escríbenos desde "Ayuda".',
        disclaimer: 'Revisa que tu CLABE sea la correcta en "Mi cuenta", dentro de "Mi terminal Tolvek®".',
      },
      {
        faqId: '5D',
        faq: '¿Me cobran comisión?',
        answer: 'Sí, cada venta con tarjeta lleva una comisión más IVA. Para ver la de un cobro:',
        instructions: numbered(
          'Abre "Mis cobros" en el menú.',
          'Toca el cobro.',
          'Al final verás lo cobrado, las comisiones y lo que ganaste.',
        ),
      },
      {
        faqId: '5D',
        faq: '¿Hay un monto mínimo para cobrar?',
        answer:
          'Sí, y también un máximo. Si el botón "Cobrar" no se activa, revisa el monto y que tu terminal esté conectada. Si el monto queda fuera de los límites, la app te avisa y no hace el cobro.',
      },
      {
        faqId: '5D',
        faq: '¿Cómo cobro un producto con tarjeta?',
        answer: 'Necesitas tu terminal encendida y conexión a Internet.',
        instructions: numbered(
          'Abre "Cobrar".',
          'Revisa que tu terminal esté conectada.',
          'Escribe el monto.',
          'Revisa el total en el botón "Cobrar" y tócalo.',
          'Toca "Continuar" para confirmar.',
          'Pide a tu cliente que inserte o acerque su tarjeta.',
          'Si se le pide, que escriba su NIP o firme.',
          'Espera el resultado sin cerrar la app.',
          'Si tu cliente quiere comprobante, envíaselo a su celular o a su correo.',
        ),
        disclaimer: 'Si no sabes si un cobro pasó, búscalo en "Mis cobros" antes de cobrar otra vez.',
      },
      {
        faqId: '5D',
        faq: '¿Con quién hablo si tengo un problema?',
        answer:
          'Con nuestro equipo de soporte. En "Ayuda" puedes escribirnos por WhatsApp, Facebook Messenger o correo.\n\nTen a la mano tu número de cliente: está en el menú.',
      },
    ]),
  ],
};
