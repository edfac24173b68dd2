import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect, useState } from 'react';
import { regionOnceKnown } from '../../shell/documents/regionOnceKnown';

/** Whether the user lives in mainland China, where more has to be disclosed. */
export function useIsChinese(): boolean {
  const [isChinese, setIsChinese] = useState(false);
  useEffect(() => {
    attempt('useIsChinese', regionOnceKnown()).then(region =>
      setIsChinese(region?.countryCode === '86' || region?.country.toLowerCase() === 'cn'),
    );
  }, []);
  return isChinese;
}
