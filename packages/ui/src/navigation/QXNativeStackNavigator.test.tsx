/*
 * Drives the stack from outside and checks which page views it records and which pages stay open.
 * Page draws nothing but stores its navigation object in a module variable, so that the tests can
 * navigate as the page that rendered last. Changes arrive later than the calls, so the tests poll
 * for them.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { NavigationContainer } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { expect, test } from 'vitest';
import { QXNativeStackNavigator } from './QXNativeStackNavigator';
import { type TypedNavigation, useTypedNavigation } from './useTypedNavigation';

let navigation: TypedNavigation;

function Page() {
  navigation = useTypedNavigation();
  return null;
}

const routers = ['Home', 'List', 'Detail', 'Hub'].map(name => ({ name, component: Page }));
const openPages = () => navigation.getState().routes.map(({ name }) => name);

const stack = (props?: Partial<ComponentProps<typeof QXNativeStackNavigator>>) => (
  <NavigationContainer>
    <QXNativeStackNavigator routers={routers} {...props} />
  </NavigationContainer>
);

test('each change of the stack is a page view, but for the pages that are left out', async () => {
  const told: string[] = [];
  window.host.answer('QXAppSysModule', 'eventRecordView', (from: string, to: string) => {
    told.push(`${from} > ${to}`);
  });
  const { redraw } = draw(
    stack({
      excludePages: ['Hub'],
      // Both listeners push to one array, which shows the order: the caller's own runs before the
      // view is recorded.
      screenListeners: ({ route }) => ({ state: () => told.push(route.name) }),
    }),
  );
  const steps = [
    () => {},
    () => navigation.setParams({ id: 1 }),
    () => navigation.navigate('List'),
    () => navigation.navigate('Hub'),
    () => navigation.goBack(),
    () => redraw(null),
  ];
  // Hub reaches only the caller's listener, so List is still the last recorded page on return:
  // `List > List`. New params count as a change too, which gives `Home > Home`.
  const expected = [
    ['Home', ' > Home'],
    ['Home', 'Home > Home'],
    ['List', 'Home > List'],
    ['Hub'],
    ['List', 'List > List'],
    ['List > '],
  ];
  for (const [index, step] of steps.entries()) {
    step();
    await expect.poll(() => told.splice(0)).toEqual(expected[index]);
  }
});

test('going to an open page closes those above it, and a new drawing of the root keeps them', async () => {
  const { redraw } = draw(stack());
  for (const name of ['List', 'Detail', 'Hub']) {
    navigation.navigate(name);
    await expect.poll(openPages).toContain(name);
  }
  redraw(stack({ screenOptions: { headerShown: false } }));
  expect(openPages()).toEqual(['Home', 'List', 'Detail', 'Hub']);
  // List is second of the four open pages, so Detail and Hub close, and List gets the new params.
  navigation.navigate('List', { id: 2 });
  await expect.poll(openPages).toEqual(['Home', 'List']);
  expect(navigation.getState().routes.at(-1)?.params).toEqual({ id: 2 });
});
