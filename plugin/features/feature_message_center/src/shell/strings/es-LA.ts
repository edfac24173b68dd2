import { es } from './es';

/** Latin America reads Spanish with some words of its own. */
export const esLA = {
  ...es,
  a11y_settings: 'Configuración, botón',
};
