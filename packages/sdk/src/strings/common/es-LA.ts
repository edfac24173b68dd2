import { es } from './es';
import type { CommonTable } from './zh-Hans';

/** Latin America reads Spanish with some words of its own. */
export const esLA: CommonTable = {
  ...es,
  auth_input_verification_code: 'Ingrese el código de verificación',
  a11y_phone_region: 'Código de país, signo más',
  input_placeholder: 'Ingresar',
  a11y_input_text_max_length: 'Máximo de {0} caracteres. Caracteres ingresados: {1}.',
  a11y_input_text_inputed_length: '%i caracteres ingresados',
  a11y_add: 'Agregar',
};
