/** The taps that usage statistics tell apart, by page. */
export enum IssueLogReportPageClickEventID {
  issue_log_upload_list_device = 'issue_log_upload_list_device',
  issue_log_upload = 'issue_log_upload',
  issue_log_upload_start_time = 'issue_log_upload_start_time',
  issue_log_upload_end_time = 'issue_log_upload_end_time',
  issue_log_start_scroll_picker_time_close = 'issue_log_start_scroll_picker_time_close',
  issue_log_start_scroll_picker_time_confirm = 'issue_log_start_scroll_picker_time_confirm',
  issue_log_end_scroll_picker_time_close = 'issue_log_end_scroll_picker_time_close',
  issue_log_end_scroll_picker_time_confirm = 'issue_log_end_scroll_picker_time_confirm',
}

export enum DeleteAccoutPageClickEventID {
  delete_account_to_auth = 'delete_account_to_auth',
  delete_account_china_tips_dialog_confirm = 'delete_account_china_tips_dialog_confirm',
  delete_account_china_tips_dialog_cancel = 'delete_account_china_tips_dialog_cancel',
  delete_account_foreign_tips_dialog_confirm = 'delete_account_foreign_tips_dialog_confirm',
  delete_account_foreign_tips_dialog_cancel = 'delete_account_foreign_tips_dialog_cancel',
}

export enum ConnectUsPageClickEventID {
  connect_us_list_product_info = 'connect_us_list_product_info',
  connect_us_list_warranty = 'connect_us_list_warranty',
  connect_us_list_hotline = 'connect_us_list_hotline',
  connect_us_list_live_chat = 'connect_us_list_live_chat',
  connect_us_list_service_mail = 'connect_us_list_service_mail',
  connect_us_list_wechat_public = 'connect_us_list_wechat_public',
  connect_us_list_log_upload = 'connect_us_list_log_upload',
  connect_us_list_inner_test = 'connect_us_list_inner_test',
}

export enum ProfileDetailPageClickEventID {
  profile_detail_list_region = 'profile_detail_list_region',
  profile_detail_list_mobile = 'profile_detail_list_mobile',
  profile_detail_list_email = 'profile_detail_list_email',
  profile_detail_list_third_party_account = 'profile_detail_list_third_party_account',
  profile_detail_list_gender = 'profile_detail_list_gender',
  profile_detail_list_birthday = 'profile_detail_list_birthday',
  profile_detail_list_pet = 'profile_detail_list_pet',
  profile_detail_list_house_area = 'profile_detail_list_house_area',
  profile_detail_list_floor_type = 'profile_detail_list_floor_type',
  profile_detail_list_password = 'profile_detail_list_password',
  profile_detail_list_delete_account = 'profile_detail_list_delete_account',
  profile_detail_logout = 'profile_detail_logout',
  profile_detial_birthday_scroll_picker_time_close = 'profile_detial_birthday_scroll_picker_time_close',
  profile_detial_birthday_scroll_picker_time_confirm = 'profile_detial_birthday_scroll_picker_time_confirm',
  profile_detial_region_scroll_picker_close = 'profile_detial_region_scroll_picker_close',
  profile_detial_region_scroll_picker_confirm = 'profile_detial_region_scroll_picker_confirm',
  profile_detail_copy_account_id = 'profile_detail_copy_account_id',
  profile_detail_edit_nickname = 'profile_detail_edit_nickname',
  profile_detail_modify_nickname_confirm = 'profile_detail_modify_nickname_confirm',
  profile_detail_modify_nickname_close = 'profile_detail_modify_nickname_close',
  profile_detail_modify_nickname_text_clear = 'profile_detail_modify_nickname_text_clear',
  profile_detail_unbind_email_dialog_confirm = 'profile_detail_unbind_email_dialog_confirm',
  profile_detail_unbind_email_dialog_cancel = 'profile_detail_unbind_email_dialog_cancel',
  profile_detail_unbind_america_email_dialog_confirm = 'profile_detail_unbind_america_email_dialog_confirm',
  profile_detail_unbind_america_email_dialog_cancel = 'profile_detail_unbind_america_email_dialog_cancel',
  profile_detail_unbind_mobile_dialog_confirm = 'profile_detail_unbind_mobile_dialog_confirm',
  profile_detail_unbind_mobile_dialog_cancel = 'profile_detail_unbind_mobile_dialog_cancel',
  profile_detail_birthday_dialog_confirm = 'profile_detail_birthday_dialog_confirm',
  profile_detail_birthday_dialog_cancel = 'profile_detail_birthday_dialog_cancel',
  profile_detail_logout_dialog_confirm = 'profile_detail_logout_dialog_confirm',
  profile_detail_logout_dialog_cancel = 'profile_detail_logout_dialog_cancel',
  profile_detail_gender_single_select_bottom_close = 'profile_detail_gender_single_select_bottom_close',
  profile_detail_gender_single_select_bottom_male = 'profile_detail_gender_single_select_bottom_male',
  profile_detail_gender_single_select_bottom_female = 'profile_detail_gender_single_select_bottom_female',
  profile_detail_pet_single_select_bottom_close = 'profile_detail_pet_single_select_bottom_close',
  profile_detail_pet_single_select_bottom_none = 'profile_detail_pet_single_select_bottom_none',
  profile_detail_pet_single_select_bottom_cat_dog = 'profile_detail_pet_single_select_bottom_cat_dog',
  profile_detail_pet_single_select_bottom_other = 'profile_detail_pet_single_select_bottom_other',
  profile_detail_house_area_single_select_bottom_close = 'profile_detail_house_area_single_select_bottom_close',
  profile_detail_house_area_single_select_bottom_within_60 = 'profile_detail_house_area_single_select_bottom_within_60',
  profile_detail_house_area_single_select_bottom_between_60_and_80 = 'profile_detail_house_area_single_select_bottom_between_60_and_80',
  profile_detail_house_area_single_select_bottom_between_80_and_120 = 'profile_detail_house_area_single_select_bottom_between_80_and_120',
  profile_detail_house_area_single_select_bottom_between_120_and_150 = 'profile_detail_house_area_single_select_bottom_between_120_and_150',
  profile_detail_house_area_single_select_bottom_above_150 = 'profile_detail_house_area_single_select_bottom_above_150',
  profile_detail_floortype_checkbox_bottom_close = 'profile_detail_floortype_checkbox_bottom_close',
  profile_detail_floortype_checkbox_bottom_floortype_tile = 'profile_detail_floortype_checkbox_bottom_floortype_tile',
  profile_detail_floortype_checkbox_bottom_floortype_marble = 'profile_detail_floortype_checkbox_bottom_floortype_marble',
  profile_detail_floortype_checkbox_bottom_floortype_wooden = 'profile_detail_floortype_checkbox_bottom_floortype_wooden',
  profile_detail_floortype_checkbox_bottom_floortype_low_pile_carpet = 'profile_detail_floortype_checkbox_bottom_floortype_low_pile_carpet',
  profile_detail_floortype_checkbox_bottom_floortype_high_pile_carpet = 'profile_detail_floortype_checkbox_bottom_floortype_high_pile_carpet',
  profile_detail_floortype_checkbox_bottom_floortype_plastic = 'profile_detail_floortype_checkbox_bottom_floortype_plastic',
  profile_detail_floortype_checkbox_bottom_floortype_other = 'profile_detail_floortype_checkbox_bottom_floortype_other',
  profile_detail_floortype_checkbox_bottom_confirm = 'profile_detail_floortype_checkbox_bottom_confirm',
  profile_detail_modify_avatar_bottom_sheet_item_album = 'profile_detail_modify_avatar_bottom_sheet_item_album',
  profile_detail_modify_avatar_bottom_sheet_close = 'profile_detail_modify_avatar_bottom_sheet_close',
  profile_detail_modify_avatar = 'profile_detail_modify_avatar',
}

export enum ThirdPartyAccountPageClickEventID {
  /** The name of the platform follows. */
  third_party_account_list = 'third_party_account_list_',
  third_party_account_unbind_dialog_confirm = 'third_party_account_unbind_dialog_confirm',
  third_party_account_unbind_dialog_cancel = 'third_party_account_unbind_dialog_cancel',
  third_party_account_error_dialog_confirm = 'third_party_account_error_dialog_confirm',
}

export enum SetPasswordPageClickEventID {
  set_password_confirm = 'set_password_confirm',
  set_password_password_clear = 'set_password_password_clear',
  set_password_password_mask_switch = 'set_password_password_mask_switch',
}

export enum ModifyPasswordPageClickEventID {
  modify_password_confirm = 'modify_password_confirm',
  modify_password_password_clear = 'modify_password_password_clear',
  modify_password_password_mask_switch = 'modify_password_password_mask_switch',
}

export enum LangSetPageClickEventID {
  lang_set_list_item = 'lang_set_list_item',
  lang_set_save = 'lang_set_save',
}

export enum PluginListPageClickEventID {
  plugin_list_item_clear_cache = 'plugin_list_item_clear_cache',
}

export enum BindMobilePageClickEventID {
  bind_mobile_send_code = 'bind_mobile_send_code',
}

export enum BindMobileVerificationPageClickEventID {
  bind_mobile_verification_send_code = 'bind_mobile_verification_send_code',
  bind_mobile_verification_paste = 'bind_mobile_verification_paste',
}

export enum BindEmailPageClickEventID {
  bind_email_send_code = 'bind_email_send_code',
  bind_email_text_clear = 'bind_email_text_clear',
}

export enum BindEmailVerificationPageClickEventID {
  bind_email_verification_send_code = 'bind_email_verification_send_code',
  bind_email_verification_paste = 'bind_email_verification_paste',
}

export enum AuthByPasswordPageClickEventID {
  auth_by_password_auth = 'auth_by_password_auth',
  auth_by_password_password_clear = 'auth_by_password_password_clear',
  auth_by_password_password_mask_switch = 'auth_by_password_password_mask_switch',
}

export enum AuthByMobilePageClickEventID {
  auth_by_mobile_send_code = 'auth_by_mobile_send_code',
  auth_by_mobile_input_send = 'auth_by_mobile_input_send',
  auth_by_mobile_input_paste = 'auth_by_mobile_input_paste',
}

export enum AuthByEmailPageClickEventID {
  auth_by_email_send_code = 'auth_by_email_send_code',
  auth_by_email_input_send = 'auth_by_email_input_send',
  auth_by_email_input_paste = 'auth_by_email_input_paste',
}

export enum AuthPageClickEventID {
  auth_list_password = 'auth_list_password',
  auth_list_mobile = 'auth_list_mobile',
  auth_list_email = 'auth_list_email',
}

export enum WarrantyListPageClickEventID {
  warranty_list_list = 'warranty_list_list',
}

export enum FirewareUpdateClickEventID {
  fireware_update_switch_wifi_tip_confirm = 'fireware_update_switch_wifi_tip_confirm',
  fireware_update_switch_wifi_tip_close = 'fireware_update_switch_wifi_tip_close',
}
