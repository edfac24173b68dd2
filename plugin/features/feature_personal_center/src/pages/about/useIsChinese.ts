import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect, useState } from 'react';
import { isInChina, regionOnceKnown } from '../../shell/user/regionOnceKnown';

/** Whether the user lives in mainland China, where more has to be disclosed. */
export function useIsChinese(): boolean {
  const [isChinese, setIsChinese] = useState(false);
  useEffect(() => {
    attempt('useIsChinese', regionOnceKnown()).then(region => region && setIsChinese(isInChina(region)));
  }, []);
  return isChinese;
}
