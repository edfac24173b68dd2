import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoginNavigation } from '../../app/useLoginNavigation';
import { useToolbar } from '../../app/useToolbar';
import { CorvBackButton } from '../../widgets/CorvBackButton';
import { CorvPageBackground } from '../../widgets/CorvPageBackground';
import { useCorvPageStyles } from '../../widgets/useCorvPageStyles';

/** For testers, in Chinese only. The host decides who may switch the environment. */
export function DevSettingPage() {
  useToolbar(false);
  const navigation = useLoginNavigation();
  const { isTestEnv, versionName, pluginVersion, switchTestEnv } = useAppEnvStore();
  const { assistText } = useCorvPageStyles();
  const mayDevelop = useDeveloperPermission();
  return (
    <CorvPageBackground>
      <CorvBackButton onClick={() => navigation.goBack()} />
      <View style={styles.items}>
        {mayDevelop ? (
          <SafePressable accessibilityRole="button" onPress={switchTestEnv}>
            <Text style={assistText}>{isTestEnv ? '当前在测试环境' : '当前在正式环境'}</Text>
          </SafePressable>
        ) : null}
        <Text style={assistText}>{`app版本：${versionName}`}</Text>
        {pluginVersion ? <Text style={assistText}>{`插件版本：${pluginVersion}`}</Text> : null}
        {mayDevelop ? (
          <SafePressable accessibilityRole="button" onPress={() => QXProfileTurboModule?.gotoDeveloperView()}>
            <Text style={assistText}>设置插件环境</Text>
          </SafePressable>
        ) : null}
      </View>
    </CorvPageBackground>
  );
}

function useDeveloperPermission(): boolean {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    QXProfileTurboModule?.getShowDeveloperView?.().then(setIsAllowed, error =>
      QXLog.warn('DevSettingPage', error),
    );
  }, []);
  return isAllowed;
}

const styles = StyleSheet.create({ items: { alignItems: 'center', marginTop: 100, gap: 12 } });
