/*
 * Builds the rows for gender, pet and house area from one generic component. Each exported row
 * supplies a field, its choices and its click keys; ChoiceRow reads the field from the mall
 * profile, shows the matching text and opens a sheet with the choices. A pick on the sheet is
 * turned from an index back into a value and handed to change, so there is no separate confirm
 * step.
 */
import type { MallUserProfile } from '@norvane/sdk/src/profile/MallRemoteSource';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { SingleSelectBottomSheet } from '@norvane/ui/src/overlay/SingleSelectBottomSheet';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { useMallField } from '../../../shell/mallProfile/ProfileDetailStore';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings, type TextKey } from '../../../shell/strings/localizationStrings';
import { type Choice, genders, houseAreas, petTypes } from '../choices';
import { getChoiceText, optionsOf } from '../fieldTexts';
import { useMallChange } from '../useMallChange';
import type { Place } from './Place';

/**
 * The fields ChoiceRow can serve. A further one needs a list of choices and two click keys of its
 * own.
 */
type ChoiceField = 'gender' | 'petType' | 'houseArea';

/**
 * Field ties the choices to the field, so the compiler rejects pet types offered for the gender.
 */
interface Props<Field extends ChoiceField> extends Place {
  field: Field;
  /**
   * A key into the texts, not the text itself, so that the exported rows need no hook to translate
   * it.
   */
  title: TextKey;
  /**
   * NonNullable because a choice has to stand for a real value; an unset field is simply one that
   * no choice matches.
   */
  choices: Choice<NonNullable<MallUserProfile[Field]>>[];
  clickKey: Click;
  closeKey: Click;
}

/** A field of the mall profile that has one of a few values, with the sheet that offers them. */
function ChoiceRow<Field extends ChoiceField>(props: Props<Field>) {
  // The title isn't taken out here, so place still carries its key. The translated title must
  // therefore come after the spread in the row below, or the key would be shown.
  const { field, choices, clickKey, closeKey, ...place } = props;
  const texts = useTexts(localizationStrings);
  const value = useMallField(field);
  const dialogs = useDialogs<'choices'>();
  const change = useMallChange();
  const title = texts[props.title];
  return (
    <>
      <ListSelectValueItem
        {...place}
        title={title}
        trailingText={getChoiceText(choices, value, texts)}
        onPress={() => dialogs.open('choices')}
        clickEvent={{ key: clickKey }}
      />
      <SingleSelectBottomSheet
        {...dialogs.propsOf('choices')}
        title={title}
        actionItems={optionsOf(choices, offered => offered === value, texts)}
        actionCallback={index => {
          // The sheet reports a position, and its items were made from this same array: index 1 is
          // the second choice. Filtering or sorting the items alone would save the wrong value.
          const chosen = choices[index];
          // An index outside the list finds nothing and leaves the sheet open and the field
          // unchanged.
          if (chosen) dialogs.close(() => change(field, chosen.value));
        }}
        onPressClose={{ onPress: () => dialogs.close(), clickEvent: { key: closeKey } }}
      />
    </>
  );
}

/**
 * The literal field fixes the type parameter to 'gender', and with it the type of the choices.
 */
export const GenderRow = (place: Place) => (
  <ChoiceRow
    {...place}
    field="gender"
    title="u_gender"
    choices={genders}
    clickKey={Click.profile_detail_list_gender}
    closeKey={Click.profile_detail_gender_single_select_bottom_close}
  />
);

export const PetRow = (place: Place) => (
  <ChoiceRow
    {...place}
    field="petType"
    title="u_pet"
    choices={petTypes}
    clickKey={Click.profile_detail_list_pet}
    closeKey={Click.profile_detail_pet_single_select_bottom_close}
  />
);

export const HouseAreaRow = (place: Place) => (
  <ChoiceRow
    {...place}
    field="houseArea"
    title="u_housesize"
    choices={houseAreas}
    clickKey={Click.profile_detail_list_house_area}
    closeKey={Click.profile_detail_house_area_single_select_bottom_close}
  />
);
