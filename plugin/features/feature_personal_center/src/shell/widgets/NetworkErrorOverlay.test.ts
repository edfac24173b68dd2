/*
 * Opens pages without network and checks that the error picture and text leave the page's title
 * uncovered.
 */
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test.each([
  ['QXProductsContactUs', 'Customer Support'],
  ['QXThirdPartyAccountView', 'Third-Party Account'],
  ['QXWarrantyList', 'My Device'],
  ['QXFirewareUpdate', 'Firmware Update'],
])('without network, %s keeps its title', async (name, title) => {
  const user = await openPersonalCenter({ name }, host => {
    host.setOnline(false);
    // With no kept data either, the pages have nothing to show in place of the error.
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  });
  await user.sees('Network unavailable');
  const { document } = user.window;
  // Being in the document isn't enough, as an overlay could cover the title. So this asks which
  // element lies 4 pixels into it, at half its height.
  const isOnTop = () => {
    const shown = user.screen.getByText(title, { exact: true }).last().element();
    const { left, top, height } = shown.getBoundingClientRect();
    return shown.contains(document.elementFromPoint(left + 4, top + height / 2));
  };
  await expect.poll(isOnTop).toBe(true);
});
