import { newPasswordLength } from '../../text/InputValidateUtil';
import type { StringTables } from '../LocalizedStringSet';

const { least, most } = newPasswordLength;
const lengths = new RegExp(`^\\D*${least}\\D+${most}\\D`);

/** Lists the hints on new passwords that don't begin with the lengths that are accepted. */
export function passwordHintFaults<Key extends string>(tables: StringTables<Key>, key: Key): string[] {
  const hints = Object.values(tables).flatMap(table => table()[key] ?? []);
  return hints.filter(hint => !lengths.test(hint));
}
