import { StyleSheet, View } from 'react-native';
import type { UIService } from '../../shell/UIService';
import {
  type LoginMethod,
  OtherPlatform,
  useThirdPartyLoginStore,
} from '../../shell/useThirdPartyLoginStore';
import { CorvLoginMethodButton } from '../../shell/widgets/CorvLoginMethodButton';
import { useThirdPartyLogin } from './useThirdPartyLogin';

interface Props {
  uiService: UIService;
  onOnePassLogin(): void;
  /** Whether the method may go on; shows what is missing when not. */
  checkAgreement(method: LoginMethod): boolean;
}

/** The other ways to sign in, an icon each. */
export function ThirdPartyLoginBar({ uiService, onOnePassLogin, checkAgreement }: Props) {
  const onCLickThirdPartyLogin = useThirdPartyLogin(uiService, onOnePassLogin);
  const { supportOnePass, supportLoginTypes } = useThirdPartyLoginStore();
  const methods = supportLoginTypes.filter(({ support }) => support).map(({ type }) => type);
  return (
    <View style={styles.row}>
      {[...(supportOnePass ? [OtherPlatform.ONEPASS] : []), ...methods].map(method => (
        <CorvLoginMethodButton
          key={method}
          type={method}
          onClick={() => {
            if (checkAgreement(method)) onCLickThirdPartyLogin(method);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 },
});
