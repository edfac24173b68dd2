import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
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
      const answer = await loadForUser(async () => recordsIn<Entry>((await ask()) ?? []));
      if (answer && isNewest()) setList(answer.filter(entry => entry[id]));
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
    dropLoads(begin);
    setList(next);
    reload();
  };
  return { list, reload, change };
}
