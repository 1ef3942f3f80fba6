import { bodies, goHome, NORA, openScreen, pick, reads, sent, shows, tap, type } from './walk';

test('a delivery is rated, ordered again and invoiced', async () => {
  await goHome(NORA);
  await tap('Buena', 'radio');
  await tap('Escribir comentario', 'link');
  await type('Escribir comentario', 'Todo bien');
  await tap('Guardar');
  await tap('Enviar');
  await tap('Entendido');

  await openScreen(['HOME', 'ORDERS']);
  await tap(/Estatus del pedido/);
  await reads('Tu pedido ha sido entregado, gracias por confiar en nosotros.');
  await tap(/Ver\s+detalle/);
  await tap('Añadir productos al carrito');

  await openScreen(['BILLING']);
  await type('Nombre o razón social', 'Nora ');
  await type('RFC', 'TEGR790314AB1');
  await type('Email', 'nora@tienda.example');
  await pick('Tipo de facturación', 'Persona Física');
  await pick('Uso de la factura', 'G03-Gastos en general');
  await tap('Solicitar factura');
  await shows('¡Factura Solicitada!');
  expect(sent('/user-experiences')).toHaveLength(1);
  expect(bodies('PUT /fiscal-data')).toMatchObject([{ name: 'Nora' }]);
});
