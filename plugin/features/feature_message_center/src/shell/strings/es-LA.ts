import { es } from './es';
import type { MessageCenterTable } from './zh-Hans';

/** Latin America reads Spanish with some words of its own. */
export const esLA: MessageCenterTable = {
  ...es,
  a11y_settings: 'Configuración, botón',
};
