import { StyleSheet, View } from 'react-native';
import { type LoginMethod, OtherPlatform } from '../../shell/LoginMethod';
import type { UIService } from '../../shell/UIService';
import { CorvLoginMethodButton } from '../../shell/widgets/CorvLoginMethodButton';
import { useOnePathLogin } from './useOnePathLogin';
import { useThirdPartyLogin } from './useThirdPartyLogin';
import { useThirdPartyLoginStore } from './useThirdPartyLoginStore';

interface Props {
  uiService: UIService;
  /** Calls `goOn` if the user may go on with this method. If consent is missing, it is asked for. */
  checkAgreement(method: LoginMethod, goOn: () => void): void;
}

/** The other ways to sign in, with an icon for each. */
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
          onClick={() => checkAgreement(method, () => onCLickThirdPartyLogin(method))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 },
});
