export const zhHans = {
  message_center: '消息中心',
  promotion: '活动消息',
  system: '系统消息',
  share: '共享消息',
  device_message: '设备消息',
  promotion_message: '活动消息',
  system_message: '系统消息',
  share_message: '共享消息',
  no_devices_available: '暂无设备',
  no_network_available: '暂无网络可用',
  no_message: '暂无消息',
  accept: '接受',
  reject: '拒绝',
  accepted: '已接受',
  successful: '操作成功',
  details: '查看',
  deadline: '共享截止时间：{0}',
  confirm_clear_all: '确认清空全部消息吗？',
  clear: '清空',
  message_cleared: '消息已清空',
  a11y_settings: '设置 按钮',
  a11y_delete_all_message: '清空所有消息',
};

/** What a language lacks is read in English, or in Chinese where English only says "###". */
export type MessageCenterTable = Readonly<Partial<Record<keyof typeof zhHans, string>>>;
