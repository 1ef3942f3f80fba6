import { showAlert } from './alert';

const contacts = {
  'Ana Robles': ['+52 81 2345 6701'],
  'Beto Salinas': ['81 2345 6702', '(81) 2345-6703'],
  'Tía Chela': [],
};

/** Browsers get a few invented contacts. */
export const pickContact = () =>
  new Promise<string[] | undefined>((choose) =>
    showAlert('Contactos', '', [
      ...Object.entries(contacts).map(([text, numbers]) => ({ text, onPress: () => choose(numbers) })),
      { text: 'Cancelar', style: 'cancel', onPress: () => choose(undefined) },
    ]),
  );
