import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useState } from 'react';
import { useUpToDate } from '../../../shell/useUpToDate';

/**
 * A list that is loaded when the page opens, and when the network or the user is back. After a failure it stays as it
 * was. Entries without `id` are left out.
 */
export function useLoadedList<Entry extends object>(
  name: string,
  ask: () => Promise<Entry[] | null>,
  id: keyof Entry,
) {
  const [list, setList] = useState<Entry[]>([]);
  const [begin] = useState(loadOrder);

  const reload = async () => {
    const takeOver = begin();
    try {
      const answer = await loadForUser(async () => recordsIn<Entry>((await ask()) ?? []));
      if (answer && takeOver()) setList(answer.filter(entry => entry[id]));
    } catch (error) {
      QXLog.error(name, error);
    }
  };
  useUpToDate(reload);

  /** Shows a change that the cloud has accepted at once, and then loads the list. */
  const change = (next: (before: Entry[]) => Entry[]) => {
    dropLoads(begin);
    setList(next);
    reload();
  };
  return { list, reload, change };
}
