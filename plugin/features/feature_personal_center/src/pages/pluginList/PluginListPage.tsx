/*
 * Lists the plug-ins that `useGetPluginList` supplies, with the versions known for each. The type
 * of a plug-in decides two things that have to agree: whether its row has a button to clear the
 * cache, and how `versions` lays out the text beside it. Clearing goes back through the hook,
 * which also owns the list.
 */
import { PluginType } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListButtonItem } from '@norvane/ui/src/list/ListButtonItem';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListTextItem } from '@norvane/ui/src/list/ListTextItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { spacing } from '@norvane/ui/src/theme/scales';
import { useQXSafeAreaInsets } from '@norvane/ui/src/theme/useQXSafeAreaInsets';
import { StyleSheet } from 'react-native';
import { PluginListPageClickEventID } from '../../shell/clickEvents';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import type { NamedPlugin } from './namePlugins';
import { useGetPluginList } from './useGetPluginList';

/** For maintenance: the versions of all plug-ins. The caches of those for devices can be cleared. */
export const PluginListPage: Page<ProfileRoutes, 'QXPluginListPage'> = () => {
  const { u_plugin_list_title, u_plugin_list_clear_cache } = useTexts(localizationStrings);
  const { bottom } = useQXSafeAreaInsets();
  const { plugins, clearCache } = useGetPluginList();
  return (
    <CollapsibleHeaderContainer title={u_plugin_list_title}>
      <ListGroup style={[styles.list, { marginBottom: bottom + spacing.spacing_16 }]}>
        {plugins.map((plugin, listItemIndex) => {
          const { pluginName, pluginInfo } = plugin;
          // Shared by both kinds of row, so that position and total are counted over the whole
          // list and not for each kind.
          const row = {
            title: pluginName,
            explain: versions(plugin),
            listItemIndex,
            listNumber: plugins.length,
          };
          // `versions` makes the same comparison for its `hasButton`; a change to one needs the
          // other, or text and row no longer match.
          return pluginInfo.pluginType === PluginType.DEVICE ? (
            <ListButtonItem
              key={pluginInfo.pluginKey}
              {...row}
              buttonTitle={u_plugin_list_clear_cache}
              buttonClickEvent={{
                key: PluginListPageClickEventID.plugin_list_item_clear_cache,
                params: { plugin_name: pluginName },
              }}
              onPress={() => clearCache(pluginInfo)}
            />
          ) : (
            <ListTextItem key={pluginInfo.pluginKey} {...row} />
          );
        })}
      </ListGroup>
    </CollapsibleHeaderContainer>
  );
};

const styles = StyleSheet.create({ list: { marginHorizontal: spacing.spacing_16 } });

/**
 * One line for each version that the phone app knows. In rows without a button, the running version keeps to the second
 * line: the first stays empty where no other version is known.
 */
function versions({ pluginInfo }: NamedPlugin): string {
  // Called for each row inside a loop, where a hook such as `useTexts` isn't allowed, so the texts
  // are read directly.
  const { pluginType, builtInVersion, patchVersion, activeVersion } = pluginInfo;
  const texts = localizationStrings;
  const hasButton = pluginType === PluginType.DEVICE;
  // A missing version makes its part empty, and `lines` drops it together with its label.
  const installed = lines(
    builtInVersion && `${texts.u_plugin_list_built_in_version}：${hasButton ? '' : ' '}${builtInVersion}`,
    patchVersion && `${texts.u_plugin_list_patch_version}：${patchVersion}`,
  );
  const running = activeVersion && `${texts.u_plugin_list_active_version}：${activeVersion}`;
  // With only an active version 2.0, a device row gets a single line. A row without a button gets
  // an empty line and then 2.0, which is why the break is written out: `lines` would drop the
  // empty first part. Without an active version, just the installed ones remain.
  return running && !hasButton ? `${installed}\n${running}` : lines(installed, running);
}

/**
 * Drops undefined and empty texts before joining, so no blank line appears between the others; if
 * nothing is left, the result is an empty string.
 */
const lines = (...texts: (string | undefined)[]) => texts.filter(Boolean).join('\n');
