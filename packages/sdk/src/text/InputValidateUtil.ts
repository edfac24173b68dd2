const emailFormat = /^[a-zA-Z0-9_+&*-]+(?:\.[a-zA-Z0-9_+&*-]+)*@(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,7}$/;
/** How long a new password may be. Hints beside its field say so too. */
export const newPasswordLength = { least: 8, most: 20 };
const newPasswordFormat = new RegExp(`^.{${newPasswordLength.least},${newPasswordLength.most}}$`);
/** Letters beyond ASCII count as special characters. */
const characterClasses = [/[A-Z]/, /[a-z]/, /[0-9]/, /[^\da-zA-Z\s]/];
const codeFormat = /^\d{6,}$/;

type Text = string | null | undefined;

const starsBetween = (text: string, kept: number) =>
  text.slice(0, kept) + '*'.repeat(text.length - 2 * kept) + text.slice(-kept);

/** Checks user input (true means acceptable), and hides parts of phone numbers and e-mail addresses. */
export const InputValidateUtil = {
  checkPhone: (phone: Text) => /^\d{6,13}$/.test(phone ?? ''),
  checkPhoneFormat: (phone: Text, countryCode: Text) =>
    countryCode === '86' ? phone?.length === 11 : Boolean(phone),
  checkEmail: (email: Text) => Boolean(email && email.length > 5 && email.includes('@')),
  checkEmailFormat: (email: Text) => emailFormat.test(email ?? ''),
  /** For a password that the user has already. It needn't keep the rule for new ones. */
  checkPassword: (password: Text) => (password?.length ?? 0) > 5,
  /** Whether a new password is long enough to press the button below it, which then checks the whole rule. */
  checkNewPassword: (password: Text) => (password?.length ?? 0) >= newPasswordLength.least,
  /** The whole rule for a new password. */
  checkPasswordFormat: (password: Text) =>
    newPasswordFormat.test(password ?? '') &&
    characterClasses.filter(characters => characters.test(password ?? '')).length >= 3,
  checkSmsCode: (code: Text) => codeFormat.test(code ?? ''),
  checkEmailCode: (code: Text) => codeFormat.test(code ?? ''),

  /** What isn't a text gives the empty one. */
  maskPhoneNumber(phone: unknown): string {
    if (typeof phone !== 'string') return '';
    if (phone.length < 4) return phone;
    return starsBetween(phone, phone.length >= 10 ? 3 : 2);
  },

  maskEmail(email: Text): string {
    const at = email?.indexOf('@') ?? -1;
    if (!email || at <= 2) return email ?? '';
    return starsBetween(email.slice(0, at), 1) + email.slice(at);
  },
};
