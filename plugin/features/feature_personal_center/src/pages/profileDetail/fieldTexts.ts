import type { FloorType } from '@norvane/sdk/src/profile/FloorType';
import { Gender } from '@norvane/sdk/src/profile/Gender';
import type { RegionTreeNode } from '@norvane/sdk/src/profile/MallRemoteSource';
import { provincesIn } from '@norvane/sdk/src/profile/provincesIn';
import type { Texts } from '@norvane/sdk/src/strings/LocalizedStringSet';
import type { SheetActionItem } from '@norvane/ui/src/overlay/SheetActionItem';
import type { TextKey } from '../../shell/strings/localizationStrings';
import { type Choice, floorTypes } from './choices';

type FieldTexts = Texts<TextKey>;

/** The text of a value. Where it is missing, or known to other apps alone, the text invites to choose one. */
export function getChoiceText<Value>(choices: Choice<Value>[], value: Value | undefined, texts: FieldTexts) {
  if (value === Gender.SECRET) return texts.u_gender_other;
  return texts[choices.find(choice => choice.value === value)?.text ?? 'u_tapselect'];
}

/** The known floor types in their usual order. The mall tells an empty text where there is none. */
export const floorTypesIn = (told: unknown): FloorType[] =>
  Array.isArray(told) ? floorTypes.map(({ value }) => value).filter(value => told.includes(value)) : [];

export function getFloorTypesText(told: unknown, texts: FieldTexts): string {
  const [first, ...others] = floorTypesIn(told);
  return getChoiceText(floorTypes, first, texts) + (others.length > 0 ? '...' : '');
}

const within = (regions: RegionTreeNode[] | undefined, id: unknown) =>
  regions?.find(region => String(region.id) === String(id));

/** A region is the ids of province and city, joined by a hyphen. */
export function getRegionText(tree: RegionTreeNode[] | null, region = '', texts: FieldTexts): string {
  return cityIn(tree, region)?.name ?? texts.u_tapselect;
}

function cityIn(tree: RegionTreeNode[] | null, region: string) {
  const [provinceId, cityId] = region.split('-');
  return within(within(provincesIn(tree ?? []), provinceId)?.regions, cityId);
}

/** What wheels show at first: the region if it has such a city, else the first that has one. */
export function regionToBeginWith(tree: RegionTreeNode[] | null, region = ''): string {
  if (cityIn(tree, region)) return region;
  const province = provincesIn(tree ?? []).find(({ regions = [] }) => regions.length > 0);
  return province ? `${province.id}-${province.regions?.[0]?.id}` : '';
}

/** The choices as rows of a sheet. */
export const optionsOf = <Value>(
  choices: Choice<Value>[],
  isSelected: (value: Value) => boolean,
  texts: FieldTexts,
): SheetActionItem[] =>
  choices.map(({ value, text, clickKey }) => ({
    text: texts[text],
    isSelected: isSelected(value),
    clickEvent: { key: clickKey },
  }));
