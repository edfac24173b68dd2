import { es } from './es';
import type { SignInTable } from './zh-Hans';

/** Latin America reads Spanish with some words of its own. */
export const esLA: SignInTable = {
  ...es,
  forget_password: 'Olvidé la contraseña',
  user_agreement_brackets: 'Términos de uso',
  i_agree_user_agreement: '(Obligatorio) Acepto los Términos de uso.',
  user_agreement: 'Términos de uso',
  input_code: 'Ingrese el código de verificación',
  password_ruler:
    'Entre 8 y 20\u00a0caracteres, con al menos tres de estos tipos: mayúsculas, minúsculas, números y caracteres especiales.',
  illegal_password: 'El formato de la contraseña no es válido. Ingrésela de nuevo.',
  system_error: 'Error del sistema. No se pudo completar la operación.',
  wrong_captcha: 'Código de verificación vencido o incorrecto',
  password_error3: 'La contraseña nueva debe ser diferente de la anterior.',
  error_phone_is_unbinded: 'El número de teléfono se desvinculó.',
  error_email_is_unbinded: 'El correo electrónico se desvinculó.',
  need_agreement: 'Acepte primero los Términos de uso y la Política de privacidad.',
  code_limit: 'Solicitó demasiados códigos de verificación. Inténtelo de nuevo mañana.',
  error_3012: 'El texto ingresado incluye contenido no permitido',
  u_third_party_account_already_bind: 'Esta cuenta de terceros está vinculada a otra cuenta de Norvane.',
  authorization_code_has_expired: 'La autorización de la cuenta de terceros venció. Vuelva a iniciar sesión.',
  agreement_no_country: 'El país o la región no se configuró correctamente',
};
