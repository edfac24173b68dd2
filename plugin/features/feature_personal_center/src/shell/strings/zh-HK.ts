import type { PersonalCenterTable } from './zh-Hans';
import { zhHant } from './zh-Hant';

/** Hong Kong reads traditional Chinese with some words of its own. */
export const zhHK: PersonalCenterTable = {
  ...zhHant,
  u_issum_log_upload: '問題日誌上報',
  u_theme_set: '主題',
  u_clear_cache: '清除快取',
  u_system_default: '跟隨系統設定',
  u_single_style: '裝置檢視',
  u_multiple_style: '清單檢視',
  u_device_message: '裝置通知',
  u_share_message: '分享訊息',
  u_traffic_protection: '省流模式',
  u_traffic_protection_tips: '開啟此功能時，系統僅在連線 WiFi 的情況下更新 UI 元素。',
  u_cleared: '已清除',
  u_upgrade_installing: '正在安裝...',
  u_upgrade_downloading: '正在下載...',
  u_from_whoes_share: '來自 %@ 的共用',
  u_phonenumber_email_address: '電話號碼/電子郵件地址',
  u_connection_tutorial: '音箱連線教學',
  i_siri_shortcut: 'Siri 指令',
};
