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

/** The mall also knows "SECRET", which other apps offer. */
export const genders: Choice<Gender>[] = [
  {
    value: Gender.MALE,
    text: 'u_gender_male',
    clickKey: Click.profile_detail_gender_single_select_bottom_male,
  },
  {
    value: Gender.FEMALE,
    text: 'u_gender_female',
    clickKey: Click.profile_detail_gender_single_select_bottom_female,
  },
];

export const petTypes: Choice<PetType>[] = [
  { value: PetType.NONE, text: 'u_nocat', clickKey: Click.profile_detail_pet_single_select_bottom_none },
  { value: PetType.CAT_DOG, text: 'u_cat', clickKey: Click.profile_detail_pet_single_select_bottom_cat_dog },
  {
    value: PetType.OTHER,
    text: 'u_otherpets',
    clickKey: Click.profile_detail_pet_single_select_bottom_other,
  },
];

export const houseAreas: Choice<HouseArea>[] = [
  {
    value: HouseArea.WITHIN_60,
    text: 'u_housesize1',
    clickKey: Click.profile_detail_house_area_single_select_bottom_within_60,
  },
  {
    value: HouseArea.BETWEEN_60_AND_80,
    text: 'u_housesize2',
    clickKey: Click.profile_detail_house_area_single_select_bottom_between_60_and_80,
  },
  {
    value: HouseArea.BETWEEN_80_AND_120,
    text: 'u_housesize3',
    clickKey: Click.profile_detail_house_area_single_select_bottom_between_80_and_120,
  },
  {
    value: HouseArea.BETWEEN_120_AND_150,
    text: 'u_housesize4',
    clickKey: Click.profile_detail_house_area_single_select_bottom_between_120_and_150,
  },
  {
    value: HouseArea.ABOVE_150,
    text: 'u_housesize5',
    clickKey: Click.profile_detail_house_area_single_select_bottom_above_150,
  },
];

export const floorTypes: Choice<FloorType>[] = [
  {
    value: FloorType.TILE,
    text: 'u_tile',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_tile,
  },
  {
    value: FloorType.MARBLE,
    text: 'u_marble',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_marble,
  },
  {
    value: FloorType.WOODEN,
    text: 'u_wooden',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_wooden,
  },
  {
    value: FloorType.LOW_PILE_CARPET,
    text: 'u_lowpile_carpet',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_low_pile_carpet,
  },
  {
    value: FloorType.HIGH_PILE_CARPET,
    text: 'u_highpile_carpet',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_high_pile_carpet,
  },
  {
    value: FloorType.PLASTIC,
    text: 'u_plastic',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_plastic,
  },
  {
    value: FloorType.OTHER,
    text: 'u_otherfloor',
    clickKey: Click.profile_detail_floortype_checkbox_bottom_floortype_other,
  },
];
