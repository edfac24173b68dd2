import type { Pages } from '@norvane/ui/src/plugin/routes';
import { DeviceMessagePage } from '../pages/device/DeviceMessagePage';
import { MessageCenterMainDiscoverEntryPage } from '../pages/main/MessageCenterMainDiscoverEntryPage';
import { MessageCenterMainPage } from '../pages/main/MessageCenterMainPage';
import { PromotionMessagePage } from '../pages/promotion/PromotionMessagePage';
import { ShareMessagePage } from '../pages/share/ShareMessagePage';
import { SystemMessagePage } from '../pages/system/SystemMessagePage';
import { type MessageRoutes, PageName } from '../shell/PageName';

/** The page for each name. Nothing else imports pages: they open each other by name. */
export const routers: Pages<MessageRoutes> = {
  [PageName.Main]: MessageCenterMainPage,
  [PageName.MainDiscoverEntry]: MessageCenterMainDiscoverEntryPage,
  [PageName.PromotionMessage]: PromotionMessagePage,
  [PageName.SystemMessage]: SystemMessagePage,
  [PageName.ShareMessage]: ShareMessagePage,
  [PageName.DeviceMessage]: DeviceMessagePage,
};
