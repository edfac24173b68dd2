/*
 * Shows the country of the account as plain text, or no row at all where isTaiwan holds for the
 * user store. The name isn't kept in that store: useCountryName looks it up from country and
 * countrycode and holds it in state. The lookup starts again when either of them or the language
 * changes.
 */
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListTextItem } from '@norvane/ui/src/list/ListTextItem';
import { useEffect, useState } from 'react';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { findCountry } from '../../../shell/user/findCountry';
import { isTaiwan, useInfoStore } from '../../../shell/user/useInfoStore';
import type { Place } from './Place';

/** The country of the account, which can't be changed. */
export function AccountCountryRow(place: Place) {
  const { u_region } = useTexts(localizationStrings);
  const name = useCountryName();
  // Returns only after the hooks above have run, since React needs the same hooks in the same
  // order at each render.
  if (useInfoStore(isTaiwan)) return null;
  return <ListTextItem {...place} title={u_region} trailingText={name} />;
}

/** In the language of the interface. */
function useCountryName(): string {
  const isKnown = useInfoStore(store => store.qxuid !== '');
  const country = useInfoStore(store => store.country);
  const countrycode = useInfoStore(store => store.countrycode);
  const language = useLanguageStore(store => store.language);
  const [name, setName] = useState('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: the country is found in the language.
  useEffect(() => {
    // While qxuid is empty there is no account to look up, so no lookup starts.
    if (!isKnown) return undefined;
    let isCurrent = true;
    attempt('AccountCountryRow', findCountry({ country, countrycode })).then(found => {
      if (isCurrent) setName(found?.name ?? '');
    });
    return () => {
      // Runs before the next lookup and on unmount. If the language changes while a lookup is
      // pending, its late answer is dropped and can't overwrite the newer name.
      isCurrent = false;
    };
  }, [isKnown, country, countrycode, language]);
  return name;
}
