import { getAppSystemRepository } from '@norvane/sdk/src/composition/getAppSystemRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { QXFileTurboModule } from '@norvane/sdk/src/host/QXFileTurboModule';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { maskPhoneAddRTLFlag } from '@norvane/sdk/src/text/dialCodes';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { Linking, StyleSheet, View } from 'react-native';
import { ConnectUsPageClickEventID as Click } from '../../shell/clickEvents';
import { reportFailure } from '../../shell/errors/reportFailure';
import { ProductsType } from '../../shell/products/ProductsType';
import type { ProfileRoutes } from '../../shell/routes';
import { EventIds, EventNames, EventReporter } from '../../shell/statistics/EventReporter';
import { localizationStrings, say, type TextKey } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';
import { useAnswer } from '../../shell/useAnswer';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { isInChina, profileRegionOnceKnown, type UserRegion } from '../../shell/user/regionOnceKnown';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { type Channel, channelGroups } from './channelGroups';
import { generalContact, lawnMowerEmail } from './contacts';

const titles: Partial<Record<ProductsType, TextKey>> = {
  [ProductsType.ProductsTypeLawnMower]: 'u_products_lawnmower',
  [ProductsType.ProductsTypeWashingMachine]: 'u_products_washingmachine',
  [ProductsType.ProductsTypeScrubber]: 'u_products_scrubber',
  [ProductsType.ProductsTypeSweeper]: 'u_products_sweeper',
};

/** The ways to reach support. Those for lawn mowers are their own. */
export const ConnectUsPage: Page<ProfileRoutes, 'QXConnectUs'> = ({ route }) => {
  const type = route.params?.productsType;
  const texts = useTexts(localizationStrings);
  // The profile may come after the phone's region has stood in for it.
  const country = useInfoStore(user => user.country);
  const region = useAnswer(
    'QXConnectUs',
    async () => {
      const home = await profileRegionOnceKnown();
      QXLog.log('QXConnectUS', home);
      return home;
    },
    country,
  );
  return (
    <CollapsibleHeaderContainer title={texts[(type && titles[type]) ?? 'contact_us']}>
      {region && <Channels type={type} region={region} />}
    </CollapsibleHeaderContainer>
  );
};

function Channels({ type, region }: { type: ProductsType | undefined; region: UserRegion }) {
  const isForLawnMowers = type === ProductsType.ProductsTypeLawnMower;
  const isTester = useInfoStore(user => user.isInterDebug);
  const hasLiveChat = useAnswer(
    'isSupportLiveChat',
    async (isAsked: boolean) => isAsked && getAppSystemRepository().isSupportLiveChat(),
    isForLawnMowers,
  );
  const { tel, email } = isForLawnMowers
    ? { tel: '', email: lawnMowerEmail(region) }
    : generalContact(region);
  const rows = useChannelRows(type, { tel, email });
  const groups = channelGroups({
    isForLawnMowers,
    hasHotline: Boolean(tel),
    hasEmail: Boolean(email),
    isInChina: isInChina(region),
    hasLiveChat,
    isTester,
  });
  const channels: Channel[] = groups.flat().filter(channel => channel !== 'internalTest');

  return (
    <View style={styles.groups}>
      {groups.map(group => (
        <ListGroup key={group[0]} style={isForLawnMowers && group.some(isContact) && styles.near}>
          {group.map(channel => (
            <ListSelectItem
              key={channel}
              {...rows[channel]}
              listItemIndex={Math.max(0, channels.indexOf(channel))}
              listNumber={channels.length}
            />
          ))}
        </ListGroup>
      ))}
    </View>
  );
}

async function uploadLogsByApp(): Promise<void> {
  const told = await asShownUser(async () => QXFileTurboModule?.uploadLogsByApp());
  QXLog.info('uploadLogsByApp', told);
}

const isContact = (channel: Channel) => channel === 'liveChat' || channel === 'email';

/** What each channel shows and does. */
function useChannelRows(type: ProductsType | undefined, { tel, email }: { tel: string; email: string }) {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const navigation = useProfileNavigation();
  const run = usePageTask();

  const write = (event: EventNames, address: string) => () => {
    EventReporter.reportEvent(EventIds.feed_back, event);
    attempt('QXConnectUS', Linking.openURL(address));
  };
  const chat = () =>
    run(() => getAppSystemRepository().gotoLiveChat()).catch(error => {
      const code = codeOfError(error);
      const suffix = code === undefined ? '' : `(${code})`;
      reportFailure(
        'gotoLiveChat',
        error,
        say(words => words.u_downloading_network_anomaly + suffix),
      );
    });
  const uploadLogs = () => {
    if (isHarmony()) attempt('uploadLogsByApp', uploadLogsByApp());
    else navigation.navigate('QXIssueLogReport', { productsType: type });
  };

  // HarmonyOS would dial the slashes.
  const hotline = isHarmony() ? `tel:${tel}` : `tel://${tel}`;

  const row = (title: TextKey, iconSource: number, key: Click, onPress: () => void, explain = '') => ({
    title: texts[title],
    iconSource,
    explain,
    onPress,
    clickEvent: { key },
  });
  return {
    hotline: row(
      'me_menu_customer_service_phone',
      images.connectCallIcon,
      Click.connect_us_list_hotline,
      write(EventNames.click_service_phone, hotline),
      maskPhoneAddRTLFlag(tel),
    ),
    email: row(
      'me_menu_customer_service_email',
      images.connectEmailIcon,
      Click.connect_us_list_service_mail,
      write(EventNames.click_service_email, `mailto:${email}`),
      email,
    ),
    wechat: row('u_wechat_cuservice', images.connectWechatIcon, Click.connect_us_list_wechat_public, () =>
      tellHost(() => QXProfileTurboModule?.gotoWeChatCustomerService()),
    ),
    warranty: row('u_warranty', images.connectWarrantyIcon, Click.connect_us_list_warranty, () =>
      navigation.navigate('QXWarrantyList'),
    ),
    liveChat: row('u_online_service', images.connectOnlineServiceIcon, Click.connect_us_list_live_chat, chat),
    logs: row('u_issum_log_upload', images.connectQuestionIcon, Click.connect_us_list_log_upload, uploadLogs),
    internalTest: row('inter_test', images.connectCallIcon, Click.connect_us_list_inner_test, () =>
      tellHost(() => QXProfileTurboModule?.gotoInternalTestingReportBugs()),
    ),
  } satisfies Record<Channel, object>;
}

const styles = StyleSheet.create({
  groups: { gap: 20, paddingHorizontal: 16, paddingBottom: 40 },
  /** Closer to the group above than the others. */
  near: { marginTop: -4 },
});
