import { fireEvent, screen } from '@testing-library/react-native';
import {
  answer,
  backend,
  backKey,
  find,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  openScreen,
  PILAR,
  pressBackKey,
  reads,
  sent,
  tap,
  together,
  type,
  typeAndTap,
} from './walk';

jest.mock('expo-contacts/legacy', () => ({
  presentContactPickerAsync: async () => ({ phoneNumbers: [{ number: '+52 81 2345 6701' }] }),
}));

test('a shop applies with Propaga; the back key waits while its code is checked', async () => {
  await goHome(PILAR);
  await tap('Surte ahora, paga después');
  await tap('¿Más información?');
  await tap('Entendido');
  await tap('Activar mi pago a plazo');
  await tap('Continuar');

  await tap('Segunda referencia: elegir de mis contactos');
  for (const name of screen.getAllByLabelText('Nombre (s) y apellidos')) fireEvent.changeText(name, 'Ana Robles');
  fireEvent.changeText(screen.getAllByLabelText('Teléfono')[0]!, '5512345678');
  await tap('Continuar');
  await find(() => expect(screen.getByLabelText('first-digit')).toBeEnabled());
  await typeAndTap('first-digit', '1234', 'Regresar');
  await isAtRoute('propaga_references');
  await tap('Continuar');

  await find(() => expect(screen.getByLabelText('first-digit')).toBeEnabled());
  backend.disturb('PUT /verification/', { status: 500 });
  await type('first-digit', '1234');
  await answer('Error desconocido');
  const check = hold('PUT /verification/');
  await together('Reintentar', backKey);
  await check.isAsked();
  await pressBackKey();
  check.release();
  await tap('Comenzar a comprar');
  await isAtHome();
  expect(sent('/verification').map((line) => line.split(' ')[0])).toEqual(['POST', 'POST', 'PUT', 'PUT']);

  await openScreen(['MY_CREDIT']);
  await reads('Ház compras hoy');
});
