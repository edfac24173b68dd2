import { InputValidateUtil } from '../../packages/sdk/src/text/InputValidateUtil';
import type { Account } from './accounts';
import { text } from './CloudRequest';
import { Refusal } from './Refusal';

const mostWrongTries = 5;
const lockedMs = 600_000;

/** Checks a password. After several wrong ones, the account is locked for a while. */
export function tryPassword(
  account: Account,
  password: unknown,
  { wrong, locked }: Record<'wrong' | 'locked', number>,
): void {
  if (account.lockedUntil > Date.now()) throw new Refusal(locked, 'Locked');
  if (password && password === account.password) return;
  account.wrongTries += 1;
  if (account.wrongTries % mostWrongTries === 0) account.lockedUntil = Date.now() + lockedMs;
  throw new Refusal(wrong, 'Wrong password');
}

/** Checks a new password against the rules and returns it. */
export function newPassword(password: unknown): string {
  if (InputValidateUtil.checkPasswordFormat(text(password))) return text(password);
  throw new Refusal(2006, 'The password breaks the rule');
}
