/** What the attribution service is told. */
export const AppsFlyerEventType = {
  LOGIN: 'af_login',
  COMPLETE_REGISTRATION: 'af_complete_registration',
  ADD_TO_CART: 'af_add_to_cart',
  LIST_VIEW: 'af_list_view',
  INITIATED_CHECKOUT: 'af_initiated_checkout',
  PURCHASE: 'af_purchase',
  REMOVE_FROM_CART: 'remove_from_cart',
  FIRST_PURCHASE: 'first_purchase',
  PS_RT_ACTIVATE_SERVICE: 'af_iniciar_servicio_PS_RT',
  PS_RT_REGISTRATION_COMPLETED: 'af_complete_registration_PS_RT',
  PS_RT_REGISTRATION_FAILED: 'af_fail_registration_PS_RT',
  PS_RT_CHARGES_SUCCESS: 'af_recarga_confirmada',
  PS_RT_PAYMENT_SERVICE_SUCCESS: 'af_pago_de_servicio_confirmado',
  PS_SHARE_SERVICE_CHARGES_VOUCHER: 'Af_solicitar_comprobante_seccion',
  PS_SERVICE_AND_CHARGES_HOME: 'af_login_PS_RT',
} as const;
export type AppsFlyerEventType = (typeof AppsFlyerEventType)[keyof typeof AppsFlyerEventType];

export const AppsFlyerRegistrationMethod = { EMAIL: 'email' } as const;
