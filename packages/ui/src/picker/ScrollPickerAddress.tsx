import type { RegionTreeNode } from '@norvane/sdk/src/profile/MallRemoteSource';
import { provincesIn } from '@norvane/sdk/src/profile/provincesIn';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useMemo, useState } from 'react';
import { type PickerLook, ScrollPicker } from './ScrollPicker';
import { useChoice } from './useChoice';

export interface AddressPickerProps extends PickerLook {
  /** The ids of province and city, joined by a hyphen. */
  region?: string;
  /** The list of regions. Only the first one that has provinces is used. */
  regionData?: RegionTreeNode[];
}

interface ScrollPickerAddressProps extends AddressPickerProps {
  onRegionChange?: (region: string) => void;
}

/** The ids in a region such as "12-345". */
export const pareRegionProvince = (region: string): number[] => region.split('-').map(Number);

const namesOf = (regions: RegionTreeNode[] = []) => regions.map(({ name }) => name);

const hasCities = ({ regions = [] }: RegionTreeNode) => regions.length > 0;

/** The row of a region. If the list lacks it, the first row that fits. */
function rowOf(id: number, regions: RegionTreeNode[] = [], isFit = (_: RegionTreeNode) => true): number {
  const row = regions.findIndex(region => region.id === id);
  return Math.max(0, row < 0 ? regions.findIndex(isFit) : row);
}

/** Two wheels: the provinces, and the cities of the chosen province. Provinces without cities can't be chosen. */
export function ScrollPickerAddress({
  region = '',
  regionData,
  onRegionChange,
  ...look
}: ScrollPickerAddressProps) {
  const { a11y_province, a11y_city } = useTexts(commonLocalizationStrings);
  const [kept, keep] = useState<RegionTreeNode[]>([]);
  const provinces = kept.length > 0 ? kept : provincesIn(regionData ?? []);
  if (provinces !== kept && provinces.length > 0) keep(provinces);

  const { choice, latest, choose } = useChoice(region, () => {
    const [provinceId = 0, cityId = 0] = pareRegionProvince(region);
    return { provinceId, cityId };
  });
  const provinceRow = rowOf(choice.provinceId, provinces, hasCities);
  const province = provinces[provinceRow];
  const data = useMemo(() => [namesOf(provinces), namesOf(province?.regions)], [provinces, province]);

  const take = (provinceId: number, cityId: number) => {
    choose({ provinceId, cityId });
    onRegionChange?.(`${provinceId}-${cityId}`);
  };
  const selectProvince = (row: number) => {
    const next = provinces[row];
    const firstCity = next?.regions?.[0];
    if (!firstCity) return false;
    if (next.id !== latest().provinceId) take(next.id, firstCity.id);
    return true;
  };
  const selectCity = (row: number) => {
    const city = province?.regions?.[row];
    // The wheel may still report a city of the province that was chosen before.
    if (!city || province.id !== latest().provinceId) return;
    if (city.id !== latest().cityId) take(province.id, city.id);
  };

  return (
    <ScrollPicker
      {...look}
      isNumber={false}
      labels={[a11y_province, a11y_city]}
      data={data}
      selectedIndexes={[provinceRow, rowOf(choice.cityId, province?.regions)]}
      onSelectItem={(column, row) => (column === 0 ? selectProvince(row) : selectCity(row))}
    />
  );
}
