import { FloorType } from '@norvane/sdk/src/profile/FloorType';
import { Gender } from '@norvane/sdk/src/profile/Gender';
import { HouseArea } from '@norvane/sdk/src/profile/HouseArea';
import { PetType } from '@norvane/sdk/src/profile/PetType';
import { ProfileDetailPageClickEventID as Click } from '../../shell/clickEvents';
import type { TextKey } from '../../shell/strings/localizationStrings';

/** Something that users can tell the mall of themselves. */
export interface Choice<Value> {
  value: Value;
  text: TextKey;
  clickKey: Click;
}

const choices = <Value>(table: [Value, TextKey, Click][]): Choice<Value>[] =>
  table.map(([value, text, clickKey]) => ({ value, text, clickKey }));

/** The mall also knows "SECRET", which other apps offer. */
export const genders = choices<Gender>([
  [Gender.MALE, 'u_gender_male', Click.profile_detail_gender_single_select_bottom_male],
  [Gender.FEMALE, 'u_gender_female', Click.profile_detail_gender_single_select_bottom_female],
]);

export const petTypes = choices<PetType>([
  [PetType.NONE, 'u_nocat', Click.profile_detail_pet_single_select_bottom_none],
  [PetType.CAT_DOG, 'u_cat', Click.profile_detail_pet_single_select_bottom_cat_dog],
  [PetType.OTHER, 'u_otherpets', Click.profile_detail_pet_single_select_bottom_other],
]);

export const houseAreas = choices<HouseArea>([
  [HouseArea.WITHIN_60, 'u_housesize1', Click.profile_detail_house_area_single_select_bottom_within_60],
  [
    HouseArea.BETWEEN_60_AND_80,
    'u_housesize2',
    Click.profile_detail_house_area_single_select_bottom_between_60_and_80,
  ],
  [
    HouseArea.BETWEEN_80_AND_120,
    'u_housesize3',
    Click.profile_detail_house_area_single_select_bottom_between_80_and_120,
  ],
  [
    HouseArea.BETWEEN_120_AND_150,
    'u_housesize4',
    Click.profile_detail_house_area_single_select_bottom_between_120_and_150,
  ],
  [HouseArea.ABOVE_150, 'u_housesize5', Click.profile_detail_house_area_single_select_bottom_above_150],
]);

export const floorTypes = choices<FloorType>([
  [FloorType.TILE, 'u_tile', Click.profile_detail_floortype_checkbox_bottom_floortype_tile],
  [FloorType.MARBLE, 'u_marble', Click.profile_detail_floortype_checkbox_bottom_floortype_marble],
  [FloorType.WOODEN, 'u_wooden', Click.profile_detail_floortype_checkbox_bottom_floortype_wooden],
  [
    FloorType.LOW_PILE_CARPET,
    'u_lowpile_carpet',
    Click.profile_detail_floortype_checkbox_bottom_floortype_low_pile_carpet,
  ],
  [
    FloorType.HIGH_PILE_CARPET,
    'u_highpile_carpet',
    Click.profile_detail_floortype_checkbox_bottom_floortype_high_pile_carpet,
  ],
  [FloorType.PLASTIC, 'u_plastic', Click.profile_detail_floortype_checkbox_bottom_floortype_plastic],
  [FloorType.OTHER, 'u_otherfloor', Click.profile_detail_floortype_checkbox_bottom_floortype_other],
]);
