/*
 * Shows settings rows with short texts in several combinations: a second line, a value at the end,
 * extra content below and a switch. `SettingRowsDemo` does the drawing.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import type { DemoProps } from './DemoNavigation';
import { SettingRowsDemo } from './SettingRowsDemo';

/**
 * The titles must differ, because they serve as React keys.
 */
const rows = [
  { title: '标题' },
  { title: '标题-底部详情', bottomDetail: '一行底部详情' },
  {
    title: '标题-右侧详情',
    detail: '短文本',
    renderBottomExtra: () => <Text style={{ height: 50, backgroundColor: 'red' }}>额外信息</Text>,
  },
  { title: '标题-底部-右侧详情', bottomDetail: '一行底部详情', detail: '短文本' },
  { title: '标题-底部详情-开关', bottomDetail: '一行底部详情', shouldShowSwitch: true },
];

export const SettingListItemViewDemoPage = (props: DemoProps) => <SettingRowsDemo {...props} rows={rows} />;
