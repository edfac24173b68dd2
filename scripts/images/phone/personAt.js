import { setTimeout as sleep } from 'node:timers/promises';
import { textOf } from './createRenderer.js';

/** @import { View } from './createRenderer.js' */
/** @import { startPlugin } from './startPlugin.js' */

/** @typedef {ReturnType<typeof personAt>} Person */

/**
 * What a person can do in a plug-in. Views are found by their text, accessibility label or placeholder.
 *
 * @param {Awaited<ReturnType<typeof startPlugin>>} plugin
 * @param {(step: string) => void} onStep
 */
export function personAt(plugin, onStep) {
  const texts = () =>
    plugin
      .shown()
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);

  /**
   * @template Found
   * @param {string} expected
   * @param {() => Found} look
   * @returns {Promise<NonNullable<Found>>}
   */
  async function waitFor(expected, look) {
    // Half a minute, because the machine may be busy with other tests. Counted in looks, it doesn't run out while none of
    // them can be taken.
    for (let looks = 0; looks < 600; looks++, await sleep(50)) {
      const found = look();
      if (found) return found;
    }
    throw new Error(`${expected} doesn't come. These texts show: ${texts().join(' | ') || 'none'}`);
  }

  const find = (/** @type {string} */ name) =>
    waitFor(`"${name}"`, () =>
      plugin
        .shown()
        .findLast(
          view =>
            [view.props.accessibilityLabel, view.props.placeholder].includes(name) ||
            (view.name === 'RCTText' && textOf(view) === name),
        ),
    );

  async function touch(/** @type {View} */ view) {
    const finger = { identifier: 0, pageX: 1, pageY: 1, timestamp: performance.now(), target: view.tag };
    plugin.send(view, 'topTouchStart', { touches: [finger], changedTouches: [finger] });
    await sleep(50);
    plugin.send(view, 'topTouchEnd', { touches: [], changedTouches: [finger] });
    // Buttons that open a page ignore a second touch for a moment.
    await sleep(500);
  }

  return {
    async seesAnything() {
      onStep('looks at its first page');
      await waitFor('A text', () => texts().some(text => text.trim()));
    },
    async sees(/** @type {string} */ name) {
      onStep(`looks for "${name}"`);
      await find(name);
    },
    async press(/** @type {string} */ name) {
      onStep(`presses "${name}"`);
      await touch(await find(name));
    },
    /** Presses something as keyboards and screen readers do on Android and HarmonyOS. */
    async click(/** @type {string} */ label) {
      onStep(`presses "${label}" without a touch`);
      const isIt = (/** @type {View} */ { props }) => props.accessibilityLabel === label;
      plugin.send(await waitFor(`"${label}"`, () => plugin.shown().find(isIt)), 'topClick');
      await sleep(500);
    },
    async type(/** @type {string} */ name, /** @type {string} */ text) {
      onStep(`types into "${name}"`);
      plugin.send(await find(name), 'topChange', { text, eventCount: 1 });
    },
    /** Turns off a switch that is on. */
    async turnOff(/** @type {string} */ name) {
      onStep(`turns "${name}" off`);
      const look = (/** @type {boolean} */ checked) => () =>
        plugin
          .shown()
          .find(
            ({ props }) =>
              props.accessibilityRole === 'switch' &&
              props.accessibilityLabel?.startsWith(name) &&
              props.accessibilityState?.checked === checked,
          );
      await touch(await waitFor(`The switch "${name}" that is on`, look(true)));
      await waitFor(`The switch "${name}" that is off`, look(false));
    },
    /** Follows a link on the web page that the plug-in shows. */
    async follow(/** @type {string} */ url) {
      onStep(`follows a link to ${url}`);
      const isWebPage = (/** @type {View} */ { name }) => name === 'RNCWebView';
      const page = await waitFor('A web page', () => plugin.shown().find(isWebPage));
      plugin.send(page, 'topShouldStartLoadWithRequest', { url, isTopFrame: true });
    },
    /** Waits for something that isn't visible. */
    waitFor(/** @type {string} */ expected, /** @type {() => unknown} */ look) {
      onStep(`waits for ${expected}`);
      return waitFor(expected, look);
    },
  };
}
