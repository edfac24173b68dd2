import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { useState } from 'react';
import { countrySearch } from '../country/initMainPageInfo';
import type { UIService } from '../shell/UIService';

export const shownMs = 3000;

/** Guards what needs the user's consent. `hasConsent` is about the agreements of the selected country. */
export function useConsent({ whileLoading }: UIService, hasConsent: () => boolean) {
  const [isAsked, setIsAsked] = useState(false);
  const hiding = useTimer();
  return {
    /** Whether the bubble that asks for consent is shown: for three seconds, or until consent is given. */
    isAskedFor: isAsked && !hasConsent(),
    /** Calls `goOn` if the user has consented. If the search finds another country, they have to do so again. */
    async withConsent(goOn: () => void): Promise<void> {
      const search = hasConsent() ? countrySearch() : undefined;
      if (search) await whileLoading(() => search);
      if (hasConsent()) {
        // The consent is taken back after the sign-in, and the bubble must not appear again then.
        setIsAsked(false);
        goOn();
        return;
      }
      setIsAsked(true);
      hiding.start(() => setIsAsked(false), shownMs);
    },
  };
}
