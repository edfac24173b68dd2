import type { MenuRow } from '../../shell/widgets/Menu';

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
    { title: 'contact_us', icon: 'menuIconConnect' },
  ],
  [{ title: 'about_us_title', icon: 'menuIconAbout', opens: 'QXAboutUs' }],
];
