/** The default events that are recorded for the kit's own controls. */
export enum ClickEventID {
  switch = 'switch',
  radio = 'radio',
  checkbox = 'checkbox',
  sheet_input_close = 'sheet_input_close',
  input_view_prefix_icon = 'input_view_prefix_icon',
  input_view_suffix_icon = 'input_view_suffix_icon',
  input_view_clear_icon = 'input_view_clear_icon',
  input_verification_code_focus = 'input_verification_code_focus',
  input_phone_country_number = 'input_phone_country_number',
  collapsible_header_container_back = 'collapsible_header_container_back',
  collapsible_header_container_close = 'collapsible_header_container_close',
  collapsible_header_container_action = 'collapsible_header_container_action',
  collapsible_header_container_extra_button_first = 'collapsible_header_container_extra_button_first',
  collapsible_header_container_extra_button_second = 'collapsible_header_container_extra_button_second',
  collapsible_header_container_title_switch = 'collapsible_header_container_title_switch',
  single_select_bottom_sheet_list_item = 'single_select_bottom_sheet_list_item',
}
