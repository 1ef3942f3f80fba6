import { Hono } from 'hono';
import { createHmac } from 'node:crypto';

/** A sample profile, as build settings. It opens nothing but this stand-in. */
export const gatewayProfile = {
  CYBERSOURCE_ACCESS_KEY: 'local-access',
  CYBERSOURCE_PROFILE_ID: 'local-profile',
  CYBERSOURCE_SECRET_KEY: 'local-secret',
};

export function isSigned(form: URLSearchParams) {
  const names = form.get('signed_field_names')?.split(',') ?? [];
  const text = names.map((name) => `${name}=${form.get(name)}`).join(',');
  return (
    form.get('access_key') === gatewayProfile.CYBERSOURCE_ACCESS_KEY &&
    form.get('profile_id') === gatewayProfile.CYBERSOURCE_PROFILE_ID &&
    form.get('signature') === createHmac('sha256', gatewayProfile.CYBERSOURCE_SECRET_KEY).update(text).digest('base64')
  );
}

const page = (title: string, text: string) => `<!doctype html>
<html lang="es-MX">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${title}</title>
  <body style="font: 16px/1.5 sans-serif; margin: 24px"><h1>${title}</h1><p>${text}</p></body>
</html>`;

/** The card gateway's page for a new card. It opens only for a form that its profile has signed. */
export const cardGateway = () =>
  new Hono().post('/token/create', async (context) =>
    isSigned(new URLSearchParams(await context.req.text()))
      ? context.html(page('Tarjeta nueva', 'La firma es válida. Aquí pide la pasarela los datos de la tarjeta.'))
      : context.html(page('Acceso denegado', 'La firma del formulario no es válida.'), 403),
  );
