import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
import { NavigationIndependentTree } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { useTypedNavigation } from '../navigation/useTypedNavigation';
import { lastAcceptedPress } from '../touchables/useHandlePress';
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

function open(props: Partial<ComponentProps<typeof PluginNavigator<Routes>>> = {}) {
  // A press soon after that of the test before is ignored.
  lastAcceptedPress.time = 0;
  draw(
    <PluginProviders colorMode="dark">
      <PluginNavigator pages={pages} first="List" screenOptions={{ headerShown: false }} {...props} />
    </PluginProviders>,
  );
}
const sees = (text: string) => expect.element(page.getByText(text)).toBeVisible();
const back = page.getByRole('button', { name: 'Back' });

test('a page gets what it was opened with', async () => {
  open();
  await page.getByText('Open').click();
  await sees('Detail 7');
});

/** A page that can't be drawn until it is mended. */
function breakable<Name extends keyof Routes>(Sound: Page<Routes, Name>) {
  const state = { isBroken: true };
  const Breakable: typeof Sound = props => {
    if (state.isBroken) throw Object.assign(new Error('no text'), { code: 5, record: 'private' });
    return <Sound {...props} />;
  };
  return { state, Breakable };
}

test.each([
  ['a page', (Broken: typeof DetailPage) => Broken],
  [
    'a page in a stack of its own',
    (Broken: typeof DetailPage): typeof DetailPage =>
      ({ route }) => (
        <NavigationIndependentTree>
          <PluginNavigator<Routes>
            pages={{ ...pages, Detail: Broken }}
            first="Detail"
            initialParams={{ Detail: route.params }}
            screenOptions={{ headerShown: false }}
          />
        </NavigationIndependentTree>
      ),
  ],
])(
  '%s that fails while it is drawn leaves the way back, and is drawn anew when it is opened again',
  async (_, placed) => {
    const { state, Breakable } = breakable(DetailPage);
    open({ pages: { ...pages, Detail: placed(Breakable) } });
    await page.getByText('Open').click();
    // While developing, the page tells why.
    await sees('Error: no text');
    await back.click();
    state.isBroken = false;
    await page.getByText('Open').click();
    await sees('Detail 7');
    expect(window.host.calls).toContainEqual({
      module: 'QXAppSysTurboModule',
      method: 'error',
      args: ['PageBoundary', `Detail can't be drawn {"code":5,"message":"no text"}`],
    });
  },
);

test.each([
  ['somebody comes back to its tab', () => window.host.emit('MessageCenterWillAppear'), 0],
  ['somebody leaves it', () => back.click(), 1],
])('a first page that has failed is drawn anew when %s', async (_, comeBack, left) => {
  const { state, Breakable } = breakable(DetailPage);
  const leave = vi.fn();
  open({
    pages: { ...pages, Detail: Breakable },
    first: 'Detail',
    initialParams: { Detail: { id: 1 } },
    onPressBack: leave,
  });
  await expect.element(back).toBeVisible();
  state.isBroken = false;
  await comeBack();
  await sees('Detail 1');
  expect(leave).toHaveBeenCalledTimes(left);
});

test('below a common header, which has a back button, a failed page shows none', async () => {
  const { Breakable } = breakable(ListPage);
  open({
    pages: { ...pages, List: Breakable },
    screenOptions: { header: () => <Text>Lists</Text>, headerShown: true },
  });
  await sees('Lists');
  await expect.element(back).not.toBeInTheDocument();
});
