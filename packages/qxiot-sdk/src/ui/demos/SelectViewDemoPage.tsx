/*
 * Shows a list from which several items can be chosen at once. The page owns the chosen keys: it
 * passes them to `SelectView` and stores the list that comes back.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SelectView } from '../selection/SelectView';
import { DemoHeading } from './DemoHeading';
import type { DemoProps } from './DemoNavigation';
import { useRouteTitle } from './useRouteTitle';

const items = [
  { key: 'item1', title: '智能', desc: '根据地面情况自动调整清洁方式' },
  { key: 'item2', title: '节水', desc: '以较少的水量完成清洁' },
  { key: 'item3', title: '日常', desc: '适合每天的例行清洁' },
  { key: 'item4', title: '深度', desc: '多次往返，清除顽固污渍' },
];

export function SelectViewDemoPage({ navigation }: DemoProps) {
  useRouteTitle(navigation);
  // These keys must match those in `items`. The first two start as chosen.
  const [keys, setKeys] = useState<(string | number)[]>(['item1', 'item2']);
  const choose = (next: (string | number)[]) => {
    console.log('handleOnChanage', next);
    // Without this, the view would keep getting the old keys.
    setKeys(next);
  };
  return (
    <ScrollView>
      <DemoHeading title="SelectDemoPage" />
      <SelectView isMulti items={items} selectedKeys={keys} onChange={choose} />
    </ScrollView>
  );
}
