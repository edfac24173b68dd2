import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { spacing } from '@norvane/ui/src/theme/scales';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { isChinaMainload, useInfoStore } from '../../shell/user/useInfoStore';
import { AccountCountryRow } from './rows/AccountCountryRow';
import { BirthdayRow } from './rows/BirthdayRow';
import { GenderRow, HouseAreaRow, PetRow } from './rows/ChoiceRow';
import { CityRow } from './rows/CityRow';
import { EmailRow } from './rows/EmailRow';
import { FloorTypeRow } from './rows/FloorTypeRow';
import { MobileRow } from './rows/MobileRow';
import { DeleteAccountRow, ThirdPartyAccountRow } from './rows/PageRow';
import { PasswordRow } from './rows/PasswordRow';
import type { Place } from './rows/Place';

type Groups = ComponentType<Place>[][];

/** Users in China have a mall profile, with fields of its own. */
export const fieldsInChina: Groups = [
  [AccountCountryRow, CityRow, GenderRow, BirthdayRow],
  [PetRow, HouseAreaRow, FloorTypeRow],
  [MobileRow, EmailRow, ThirdPartyAccountRow, PasswordRow, DeleteAccountRow],
];

export const fieldsElsewhere: Groups = [
  [AccountCountryRow, MobileRow, EmailRow, ThirdPartyAccountRow],
  [PasswordRow, DeleteAccountRow],
];

/** The rows of the profile page. */
export function FieldList() {
  const groups = useInfoStore(isChinaMainload) ? fieldsInChina : fieldsElsewhere;
  // Rows are numbered for screen readers, also those that draw nothing.
  const rows = groups.flat();
  return groups.map((group, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups don't move.
    <ListGroup key={index} style={styles.group}>
      {group.map(Row => {
        const place = rows.indexOf(Row);
        return <Row key={place} listItemIndex={place} listNumber={rows.length} />;
      })}
    </ListGroup>
  ));
}

const styles = StyleSheet.create({
  group: { marginHorizontal: spacing.spacing_16, marginBottom: spacing.spacing_16 },
});
