import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useCallback, useEffect, useState } from 'react';
import { logFailure } from '../../../shell/errors/logFailure';
import { useIsOffline } from '../../../shell/useIsOffline';

/** A list that the page asks for when it opens. When it can't be had, it stays as it was. Nothing can be done with entries without `id`. */
export function useLoadedList<Entry extends object>(
  name: string,
  ask: () => Promise<Entry[] | null>,
  id: keyof Entry,
) {
  const [list, setList] = useState<Entry[]>([]);
  const [begin] = useState(loadOrder);

  const reload = useCallback(async () => {
    const isNewest = begin();
    try {
      const answer = recordsIn<Entry>((await ask()) ?? []).filter(entry => entry[id]);
      if (isNewest()) setList(answer);
    } catch (error) {
      logFailure(name, error);
    }
  }, [name, ask, id, begin]);
  useEffect(() => {
    reload();
  }, [reload]);
  useIsOffline(reload);

  /** Shows what the cloud has taken, even if it can't tell the list anew. */
  const change = (next: (before: Entry[]) => Entry[]) => {
    begin()();
    setList(next);
    reload();
  };
  return { list, reload, change };
}
