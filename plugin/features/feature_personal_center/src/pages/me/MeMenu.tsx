import { getProductRepository } from '@norvane/sdk/src/composition/getProductRepository';
import { RTNProfileTurboModule } from '@norvane/sdk/src/host/RTNProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { StyleSheet, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { isChinaMainload, useInfoStore } from '../../shell/user/useInfoStore';
import { Cell } from '../../shell/widgets/Cell';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { Menu } from '../../shell/widgets/Menu';
import { menu } from './menu';

export function MeMenu() {
  const openSupport = useOpenSupport();
  return (
    <View style={styles.menu}>
      <Menu groups={menu} own={{ contact_us: { onPress: openSupport } }} />
      <DeveloperRows />
    </View>
  );
}

const areMowersSold = () => getProductRepository().isSupportProductCategory(ProductCategory.LawnMower);

/** Where lawn mowers are sold, support begins with the choice of a product. */
function useOpenSupport() {
  const navigation = useProfileNavigation();
  const isInChina = useInfoStore(isChinaMainload);
  const run = usePageTask();
  return async () => {
    const hasMowers =
      !isInChina && (await run(() => attempt('useOpenSupport', withinLimit(areMowersSold(), quick))));
    navigation.navigate(hasMowers ? 'QXProductsContactUs' : 'QXConnectUs');
  };
}

/** For developers and testers, whom the phone app knows. */
function DeveloperRows() {
  const { developer_entry_title } = useTexts(localizationStrings);
  const { menuIconDeveloper } = useImages();
  const navigation = useProfileNavigation();
  const isNativeDebug = useInfoStore(store => store.isNativeDebug);
  if (!isNativeDebug) return null;
  return (
    <>
      <CellGroup>
        <Cell
          title={developer_entry_title}
          icon={menuIconDeveloper}
          onPress={() => tellHost(() => RTNProfileTurboModule?.gotoDeveloperView())}
        />
      </CellGroup>
      {isIOS() ? (
        <CellGroup>
          <Cell title="DP测试" icon={menuIconDeveloper} onPress={() => navigation.navigate('QXDPTest')} />
        </CellGroup>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ menu: { paddingTop: 16 } });
