import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useEffect } from 'react';
import { initCountryList } from '../country/initMainPageInfo';
import { useLoginStore } from '../shell/useLoginStore';

/** Loads in advance what the first page doesn't show but the user may need soon. */
export function usePreparations(): void {
  const language = useLanguageStore(store => store.language);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the countries are named in each language anew.
  useEffect(() => void initCountryList(), [language]);

  const abbr = useLoginStore(store => store.region.abbr);
  const isTestEnv = useAppEnvStore(store => store.isTestEnv);
  // A sign-in has to name the agreements' versions, so they are loaded before it begins.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each environment has agreements of its own.
  useEffect(() => {
    attempt('usePreparations', getAgreementRepository().getAgreementInfoByCountry(abbr));
  }, [abbr, isTestEnv]);
}
