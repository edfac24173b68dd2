import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useKeyboardHeight } from '@norvane/ui/src/page/useKeyboardHeight';
import { useTakenHeight } from '@norvane/ui/src/page/useTakenHeight';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { documentTitles } from '../../shell/documents/documentTitles';
import type { ProfileRoutes } from '../../shell/routes';
import { useColors } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { RevokeButton } from './RevokeButton';
import { WebDocument } from './WebDocument';

/** One of the maker's documents. What the user has agreed to can be revoked below it. */
export const WebPage: Page<ProfileRoutes, 'QXWebView'> = ({ route }) => {
  const name = route.params?.document ?? 'aboutUs';
  const { setOptions } = useProfileNavigation();
  const { pageBackgroundColor } = useColors();
  const keyboardHeight = useKeyboardHeight();
  const taken = useTakenHeight(keyboardHeight);
  const [hasFailed, fail] = useFailedUntilOnline();
  useLayoutEffect(() => setOptions({ title: documentTitles[name] }), [name, setOptions]);
  return (
    <View style={[styles.fills, { backgroundColor: pageBackgroundColor }]}>
      <View style={[styles.fills, isAndroid() && { marginBottom: keyboardHeight - taken }]}>
        {hasFailed ? <NetworkErrorOverlay /> : <WebDocument key={name} name={name} onFail={fail} />}
      </View>
      {(name === 'userAgreement' || name === 'privacyProtocol') && <RevokeButton />}
    </View>
  );
};

const styles = StyleSheet.create({ fills: { flex: 1 } });
