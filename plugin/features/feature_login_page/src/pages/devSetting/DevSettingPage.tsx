import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoginRoutes } from '../../shell/PageName';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { useCorvPageStyles } from '../../shell/widgets/useCorvPageStyles';

/** A page for testers, in Chinese only. The host decides who may switch to the test cloud. */
export const DevSettingPage: Page<LoginRoutes, 'DevSetting'> = () => {
  const { isTestEnv, versionName, pluginVersion, switchTestEnv } = useAppEnvStore();
  const { assistText } = useCorvPageStyles();
  const mayDevelop = useDeveloperPermission();
  return (
    <CorvPage>
      <View style={styles.items}>
        {mayDevelop ? (
          <SafePressable accessibilityRole="button" hitSlop={6} onPress={switchTestEnv}>
            <Text style={assistText}>{isTestEnv ? '当前在测试环境' : '当前在正式环境'}</Text>
          </SafePressable>
        ) : null}
        {versionName === undefined ? null : <Text style={assistText}>{`app版本：${versionName}`}</Text>}
        {pluginVersion ? <Text style={assistText}>{`插件版本：${pluginVersion}`}</Text> : null}
        {mayDevelop ? (
          <SafePressable
            accessibilityRole="button"
            hitSlop={6}
            onPress={() => QXProfileTurboModule?.gotoDeveloperView()}
          >
            <Text style={assistText}>设置插件环境</Text>
          </SafePressable>
        ) : null}
      </View>
    </CorvPage>
  );
};

function useDeveloperPermission(): boolean {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    patiently(QXProfileTurboModule)
      ?.getShowDeveloperView?.()
      .then(setIsAllowed, error => QXLog.warn('DevSettingPage', error));
  }, []);
  return isAllowed;
}

const styles = StyleSheet.create({ items: { alignItems: 'center', marginTop: 100, gap: 12 } });
