import { isHarmony } from '@norvane/sdk/src/platform/platform';
import type { MenuRow } from '../../shell/widgets/Menu';

/** One card for each group. */
export const menu: MenuRow[][] = [
  [
    { title: 'u_theme_set', icon: 'settingTheme', opens: 'QXThemeManager' },
    { title: 'u_message_set', icon: 'setMessageIcon', opens: 'QXMessageSet' },
    { title: 'u_language_set', icon: 'setLangIcon', opens: 'QXLangSet', isHidden: isHarmony() },
    {
      title: 'u_firmware_update',
      icon: 'setUpdateIcon',
      opens: 'QXFirewareUpdate',
      news: 'hasFirmwareUpdates',
    },
  ],
  [
    { title: 'u_network_setting', icon: 'netsetIcon', opens: 'QXNetSetting' },
    { title: 'u_clear_cache', icon: 'setClearIcon' },
  ],
];
