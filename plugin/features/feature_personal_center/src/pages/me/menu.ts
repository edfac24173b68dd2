import type { ProfileRoutes } from '../../shell/routes';
import type { TextKey } from '../../shell/strings/localizationStrings';
import type { AppTheme } from '../../shell/theme/AppTheme';
import type { Updates } from '../../shell/updates/globalUpdateStore';

/** The pages that open without being told more. */
type PlainRoute = {
  [Name in keyof ProfileRoutes]: undefined extends ProfileRoutes[Name] ? Name : never;
}[keyof ProfileRoutes];

interface MenuRow {
  title: TextKey;
  icon: keyof AppTheme['Images'];
  opens: PlainRoute;
  /** The red dot says that something new waits there. */
  news?: keyof Updates;
}

/** One card for each group. */
export const menu: MenuRow[][] = [
  [
    {
      title: 'device_share_title',
      icon: 'menuDeviceShareIcon',
      opens: 'QXDeviceShare',
      news: 'hasDeviceShareUpdates',
    },
    { title: 'smart_speaker_title', icon: 'menuIconSpeaker', opens: 'QXSmartSpeaker' },
    { title: 'setting_title', icon: 'menuSetIcon', opens: 'QXMoreSet', news: 'hasFirmwareUpdates' },
  ],
  [
    {
      title: 'qx_feedback_new_title',
      icon: 'menuConnectusIcon',
      opens: 'QXProductSugg',
      news: 'hasFeedbackUpdates',
    },
    { title: 'contact_us', icon: 'menuIconConnect', opens: 'QXConnectUs' },
  ],
  [{ title: 'about_us_title', icon: 'menuIconAbout', opens: 'QXAboutUs' }],
];
