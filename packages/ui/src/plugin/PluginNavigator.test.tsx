import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { useTypedNavigation } from '../navigation/useTypedNavigation';
import { PluginNavigator } from './PluginNavigator';
import { PluginProviders } from './PluginProviders';
import type { Page, Pages } from './routes';

type Routes = { List: undefined; Detail: { id: number }; About: undefined };

const ListPage: Page<Routes, 'List'> = () => {
  const navigation = useTypedNavigation<Routes>();
  return <Text onPress={() => navigation.navigate('Detail', { id: 7 })}>Open</Text>;
};
const DetailPage: Page<Routes, 'Detail'> = ({ route }) => <Text>{`Detail ${route.params.id}`}</Text>;
const AboutPage: Page<Routes, 'About'> = () => null;

const pages: Pages<Routes> = { List: ListPage, Detail: DetailPage, About: AboutPage };

// @ts-expect-error: the pages are swapped. Though neither has parameters, each belongs to its own route.
export const swapped: Pages<Routes> = { ...pages, List: AboutPage, About: ListPage };
// @ts-expect-error: the detail page needs parameters, which this route doesn't have.
export const without: Pages<Routes> = { ...pages, About: DetailPage };

test('a page gets what it was opened with', async () => {
  draw(
    <PluginProviders colorMode="dark">
      <PluginNavigator pages={pages} first="List" screenOptions={{ headerShown: false }} />
    </PluginProviders>,
  );
  await page.getByText('Open').click();
  await expect.element(page.getByText('Detail 7')).toBeVisible();
});
