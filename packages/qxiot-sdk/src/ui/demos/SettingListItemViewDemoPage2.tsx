/*
 * Shows settings rows whose texts are too long for one line, to see how title, details and switch
 * share the width. `SettingRowsDemo` draws them.
 */
import type { DemoProps } from './DemoNavigation';
import { SettingRowsDemo } from './SettingRowsDemo';

const longDetail = '这是一段很长的底部详情，用来观察它在一行放不下的时候怎样换行，以及行高怎样变化';

/**
 * The first title is meant to exceed the two lines that a row allows.
 */
const rows = [
  { title: '这是一个很长很长的标题，长到需要两行以上才能放下，用来观察它在末尾怎样被截断，以及箭头站在哪里' },
  { title: '标题和很长的底部详情', bottomDetail: longDetail },
  { title: '比较长的标题和短的右侧详情', detail: '短文本' },
  { title: '标题和较长的右侧详情', detail: '这是一段比较长的右侧详情文本' },
  { title: '标题、底部详情和右侧详情', bottomDetail: longDetail, detail: '右侧详情' },
  { title: '标题、底部详情和开关', bottomDetail: longDetail, shouldShowSwitch: true },
];

export const SettingListItemViewDemoPage2 = (props: DemoProps) => <SettingRowsDemo {...props} rows={rows} />;
