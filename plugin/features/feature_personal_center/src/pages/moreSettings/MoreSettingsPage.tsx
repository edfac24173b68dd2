/*
 * Shows the settings menu and runs the clearing of the cache. The size comes from the store, not
 * from the calls: `getAppCacheSize` and `clearAppCache` write there, and `useCacheText` draws the
 * row again. A tap on that row only opens the dialog; its confirmation starts the clearing.
 */
import { useTimeout } from '@norvane/sdk/src/common/useTimeout';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useState } from 'react';
import { showToast } from '../../shell/overlays/showToast';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { Menu } from '../../shell/widgets/Menu';
import { PageBody } from '../../shell/widgets/PageBody';
import { ClearCacheDialog } from './ClearCacheDialog';
import { formatBytes } from './formatBytes';
import { menu } from './menu';
import { clearAppCache, getAppCacheSize, useCacheSize } from './moresetStore';

/** The settings of the whole app. */
export const MoreSettingsPage: Page<ProfileRoutes, 'QXMoreSet'> = () => {
  const cacheSize = useCacheText();
  const [asksToClear, setAsksToClear] = useState(false);
  const runTask = usePageTask();
  // The page is drawn first.
  useTimeout(getAppCacheSize, 100);

  // The dialog closes before the wait, so a slow phone app doesn't leave it open for a second yes.
  // A failed clearing resolves with false and shows no success toast.
  const clear = async () => {
    setAsksToClear(false);
    if (await runTask(clearAppCache)) showToast(say('u_cleared'));
  };

  return (
    <PageBody>
      <Menu groups={menu} own={{ u_clear_cache: { text: cacheSize, onPress: () => setAsksToClear(true) } }} />
      <ClearCacheDialog visible={asksToClear} onCancel={() => setAsksToClear(false)} onConfirm={clear} />
    </PageBody>
  );
};

function useCacheText(): string {
  const { u_unknown } = useTexts(localizationStrings);
  const size = useCacheSize();
  // Zero is a real size and reads "0 B", so undefined and null are compared exactly.
  if (size === undefined) return '';
  return size === null ? u_unknown : formatBytes(size);
}
