import { bodies, ELENA, goBack, goHome, isAtHome, isAtRoute, shows, tap, type } from './walk';

test("Giro's application goes to the RFC; the back key passes over the used code", async () => {
  await goHome(ELENA);
  await tap('Haz crecer tu negocio');
  await tap('Me interesa');
  await tap('Enviar vía WhatsApp');
  await type('first-digit', '1234');
  await shows('Confirma tu correo');
  await goBack();
  await isAtRoute('VALIDATE_PHONE');

  await tap('Enviar vía SMS');
  await type('first-digit', '1234');
  await shows('Confirma tu correo');
  await tap('Continuar');
  await shows('Datos del solicitante');
  await tap('Continuar');
  await type('Homoclave', 'ab1');
  await tap('Continuar después');
  await isAtHome();
  expect(bodies('PATCH').at(-1)).toMatchObject({
    prospect: { rfc: 'TRGE790314AB1' },
  });
});
