import { StyleSheet, View } from 'react-native';
import { type LoginMethod, OtherPlatform } from '../../shell/LoginMethod';
import type { UIService } from '../../shell/UIService';
import { CorvLoginMethodButton } from '../../shell/widgets/CorvLoginMethodButton';
import { useOnePathLogin } from './useOnePathLogin';
import { useThirdPartyLogin } from './useThirdPartyLogin';
import { useThirdPartyLoginStore } from './useThirdPartyLoginStore';

interface Props {
  uiService: UIService;
  /** Whether the method may go on. Shows the missing consent if not. */
  checkAgreement(method: LoginMethod): boolean;
}

/** The other ways to sign in, an icon each. */
export function ThirdPartyLoginBar({ uiService, checkAgreement }: Props) {
  const { onOnePassLogin } = useOnePathLogin(uiService);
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
