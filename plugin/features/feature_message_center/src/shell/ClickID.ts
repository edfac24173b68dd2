/** The names of taps in usage statistics. */
export enum ClickID {
  item = 'message_center_item',
  accept = 'message_center_accept',
  reject = 'message_center_reject',
  /** The button that shows that a share was accepted. */
  rejected = 'message_center_rejected',
  confirmDelete = 'message_center_confirm_delete',
  cancelDelete = 'message_center_cancel_delete',
  clickBanner = 'message_center_click_banner',
  clickDevice = 'message_center_click_device',
  clickPromotion = 'message_center_click_promotion',
  clickSystem = 'message_center_click_system',
  clickShare = 'message_center_click_share',
  delete = 'message_center_delete',
  clickSettings = 'message_center_click_settings',
}
