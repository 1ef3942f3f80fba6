import { screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { find, goHome, isAndroid, openScreen, reads, shows, tap, type } from './walk';

// In the pixels of the stand-in's photo, which is three by four.
const fitting = { frame: { left: 0.3, top: 0.8, width: 2.4, height: 2.4 }, rotationY: 0 };
Object.defineProperty(NativeModules, 'FaceDetection', { value: { detect: async () => [fitting] } });

test("MrPresta's forms are drawn and its photos taken; the selfie on Android alone", async () => {
  await goHome();
  for (const [route, heading] of Object.entries({
    HOME_MR_PRESTA: 'Requisitos',
    APPLICANT_FORM: 'Datos del solicitante',
    SECOND_APPLICANT_FORM: 'Válida tu RFC',
    ADDRESS_FORM: 'Cuál es tu dirección',
    BUREAU_FORM: 'Consulta de buró',
    VALIDATE_CODE: 'Por favor ingresa el código',
  })) {
    await openScreen(['FINANCES_MRPRESTA', route]);
    await shows(heading);
  }
  await type('first-digit', '4821');
  await tap('Lo quiero');
  await tap('Continuar');

  await tap('Agregar Comprobante domicilio');
  await tap('Tomar Foto');
  await tap('Guardar');
  await reads('Carga de archivo exitosa');
  await tap('Agregar Selfie');
  if (isAndroid) await find(() => screen.getByLabelText('Selfie'));
  await tap('Guardar');
  await shows('Documentación');
  expect(screen.getAllByText('Carga de archivo exitosa')).toHaveLength(isAndroid ? 2 : 1);
});
