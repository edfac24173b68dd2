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
  const methods = [...(supportOnePass ? [OtherPlatform.ONEPASS] : []), ...supportLoginTypes];
  return (
    <View style={[styles.row, { maxWidth: methods.length * (iconSize + gap) }]}>
      {methods.map(method => (
        <CorvLoginMethodButton
          key={method}
          type={method}
          onClick={() => checkAgreement(method, () => onCLickThirdPartyLogin(method))}
        />
      ))}
    </View>
  );
}

const iconSize = 40;
/** Between the icons. It gives way where the window is narrow. */
const gap = 24;

const styles = StyleSheet.create({
  row: {
    width: '100%',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: gap,
    paddingHorizontal: gap / 2,
  },
});
