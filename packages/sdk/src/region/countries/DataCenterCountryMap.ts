import { countries } from './countries';

/** The countries that each data centre serves. */
export const DataCenterCountryMap: Record<string, string[]> = {};

for (const { abbr, region } of countries) {
  DataCenterCountryMap[region] = [...(DataCenterCountryMap[region] ?? []), abbr];
}
