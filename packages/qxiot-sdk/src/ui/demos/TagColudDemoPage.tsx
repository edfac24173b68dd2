/*
 * Shows a cloud of tags below a heading and takes the page's title from the route. The topics mix
 * short and long words in two scripts, so the tags differ in width.
 */
import { ScrollView } from 'react-native';
import { TagCloud } from '../list/TagCloud';
import { DemoHeading } from './DemoHeading';
import type { DemoProps } from './DemoNavigation';
import { useRouteTitle } from './useRouteTitle';

const topics = [
  '算法',
  '数据结构',
  '操作系统',
  '编译原理',
  '计算机网络',
  '数据库',
  '人工智能',
  '图形学',
  '密码学',
  'Compilers',
  'Networks',
  'Databases',
  'Graphics',
  'Robotics',
  'Type theory',
  'Logic',
  'Testing',
  'Search',
];

export function TagColudDemoPage({ navigation }: DemoProps) {
  useRouteTitle(navigation);
  return (
    <ScrollView>
      <DemoHeading title="TagCloudDemoPage" />
      <TagCloud title="历史记录" items={topics} itemStyle={{ borderRadius: 20, marginRight: 8 }} />
    </ScrollView>
  );
}
