import { useTimeout } from '@norvane/sdk/src/common/useTimeout';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useState } from 'react';
import { showToast } from '../../shell/overlays/showToast';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';
import { globalUpdateStore } from '../../shell/updates/globalUpdateStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { Cell } from '../../shell/widgets/Cell';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { PageBody } from '../../shell/widgets/PageBody';
import { ClearCacheDialog } from './ClearCacheDialog';
import { formatBytes } from './formatBytes';
import { clearAppCache, getAppCacheSize, moresetStore } from './moresetStore';

/** The settings of the whole app. */
export const MoreSettingsPage: Page<ProfileRoutes, 'QXMoreSet'> = () => {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const { navigate } = useProfileNavigation();
  const hasFirmwareUpdates = globalUpdateStore(store => store.hasFirmwareUpdates);
  const cacheSize = useCacheText();
  const [asksToClear, setAsksToClear] = useState(false);
  const runTask = usePageTask();
  // The page is drawn first.
  useTimeout(getAppCacheSize, 100);

  const clear = async () => {
    setAsksToClear(false);
    if (await runTask(clearAppCache)) showToast(say('u_cleared'));
  };

  return (
    <PageBody>
      <CellGroup>
        <Cell
          {...place(1)}
          title={texts.u_theme_set}
          icon={images.settingTheme}
          onPress={() => navigate('QXThemeManager')}
        />
        <Cell
          {...place(2)}
          title={texts.u_message_set}
          icon={images.setMessageIcon}
          onPress={() => navigate('QXMessageSet')}
        />
        {!isHarmony() && (
          <Cell
            {...place(3)}
            title={texts.u_language_set}
            icon={images.setLangIcon}
            onPress={() => navigate('QXLangSet')}
          />
        )}
        <Cell
          {...place(4)}
          title={texts.u_firmware_update}
          icon={images.setUpdateIcon}
          hasNews={hasFirmwareUpdates}
          onPress={() => navigate('QXFirewareUpdate')}
        />
      </CellGroup>
      <CellGroup>
        <Cell
          {...place(5)}
          title={texts.u_network_setting}
          icon={images.netsetIcon}
          onPress={() => navigate('QXNetSetting')}
        />
        <Cell
          {...place(6)}
          title={texts.u_clear_cache}
          text={cacheSize}
          icon={images.setClearIcon}
          onPress={() => setAsksToClear(true)}
        />
      </CellGroup>
      <ClearCacheDialog visible={asksToClear} onCancel={() => setAsksToClear(false)} onConfirm={clear} />
    </PageBody>
  );
};

/** Rows keep their number where one above them is missing. */
const place = (number: number) => ({ index: number - 1, count: 6 });

function useCacheText(): string {
  const { u_unknown } = useTexts(localizationStrings);
  const size = moresetStore(store => store.cacheSize);
  if (size === undefined) return '';
  return size === null ? u_unknown : formatBytes(size);
}
