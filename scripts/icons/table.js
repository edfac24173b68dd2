/**
 * All pictures that the code imports, by folder.
 *
 * @typedef {Record<string, string>} Colour by appearance, which is also the folder's name
 * @typedef {object} Icon
 * @property {string} glyph an SVG file that draws in the current colour, or a PNG file, which keeps its own
 * @property {Colour} colour
 * @property {number} size the largest width at which a page shows it
 * @property {number} [height] unless it is a square
 * @property {number} [zoom] of the glyph within the picture
 * @property {Colour} [disc] a filled circle behind the glyph
 */

/** Symbols and the logos of other companies come from libraries. Our own glyphs are in the folder beside this file. */
const lucide = (/** @type {string} */ name) => `node_modules/lucide-static/icons/${name}.svg`;
const mark = (/** @type {string} */ name) => `node_modules/simple-icons/icons/${name}.svg`;
const own = (/** @type {string} */ name) => `scripts/icons/glyphs/${name}.svg`;

const plain = (/** @type {string} */ colour) => ({ light: colour, dark: colour });
const fixed = (/** @type {string} */ colour) => ({ general: colour });

/** The UI kit's colours, named as in its theme. */
const Labels = {
  Primary: { light: '#000000ff', dark: '#ffffffff' },
  Secondary: { light: '#3c3c43cc', dark: '#ebebf5cc' },
  Tertiary: { light: '#3c3c4399', dark: '#ebebf599' },
  Quaternary: { light: '#3c3c434d', dark: '#ebebf54d' },
  Quinary: { light: '#3c3c432e', dark: '#ebebf529' },
  WhiteDark: { light: '#ffffffff', dark: '#000000ff' },
  WhiteWhite: { light: '#ffffffff', dark: '#ffffffff' },
};
const Fills = {
  Primary: { light: '#78788033', dark: '#7878805c' },
  Quaternary: { light: '#78788014', dark: '#7878802e' },
};
const Functional = {
  Blue: { light: '#0088ffff', dark: '#0091ffff' },
  BlueSecondaryLabel: { light: '#0088ff80', dark: '#0091ff80' },
  Green: { light: '#34c759ff', dark: '#30d158ff' },
  GreenSecondaryLabel: { light: '#34c75980', dark: '#30d15880' },
  Orange: { light: '#ff8d28ff', dark: '#ff9230ff' },
};
const Backgrounds = {
  Secondary: { light: '#f8f8fcff', dark: '#000000ff' },
  /** Under the personal center's cards. */
  Grouped: { light: '#f2f2f7ff', dark: '#000000ff' },
};
const BackgroundsElevated = { Primary: { light: '#ffffffff', dark: '#2c2c2eff' } };

/** A selected radio button is a disc with a dot, a ticked check box a disc with a tick. */
const radio = { glyph: own('dot'), size: 20, colour: Labels.WhiteWhite };
const checkbox = { glyph: lucide('check'), size: 20, zoom: 0.65, colour: Labels.WhiteWhite };

/** The pictures of empty pages. */
const empty = { size: 120, zoom: 0.5, colour: Labels.Quaternary, disc: Fills.Quaternary };

/** The icons before the names of categories. */
const category = { size: 40, zoom: 0.5, colour: Labels.WhiteWhite };

/** The icons before the names of rows that open a page. */
const menu = { size: 20, colour: Labels.Primary };

/** On the cards of the member and service centres. */
const card = { size: 32 };

/** Voice assistants. */
const assistant = { size: 100, zoom: 0.6, colour: Labels.Primary, disc: Fills.Quaternary };

/** Kinds of appliances. */
const product = { size: 80, zoom: 0.6, colour: Labels.Primary, disc: Fills.Quaternary };

/** An appliance without a picture. */
const device = { glyph: lucide('plug'), zoom: 0.5, colour: Labels.Quaternary, disc: Fills.Quaternary };

/** Buttons inside text inputs. */
const inputs = {
  ic_input_clear: { glyph: lucide('x'), size: 24, zoom: 0.6, colour: Labels.Secondary, disc: Fills.Primary },
  ic_pwd_clear_text: { glyph: lucide('eye'), size: 20, colour: Labels.Secondary },
  ic_pwd_mask_text: { glyph: lucide('eye-off'), size: 20, colour: Labels.Secondary },
};

/** @type {Record<string, Record<string, Icon>>} */
export const icons = {
  'packages/ui/src/assets/images': {
    arrow: { glyph: lucide('chevron-right'), size: 14, zoom: 1.4, colour: Labels.Quaternary },
    arrow_down: { glyph: lucide('chevron-down'), size: 12, zoom: 1.4, colour: Labels.Secondary },
    arrow_invalid: { glyph: lucide('chevron-right'), size: 14, zoom: 1.4, colour: Labels.Quinary },

    black_multi_selected: { ...checkbox, disc: Labels.Primary, colour: Labels.WhiteDark },
    black_multi_selected_disabled: { ...checkbox, disc: Labels.Quaternary, colour: Labels.WhiteDark },
    black_single_selected: { ...radio, disc: Labels.Primary, colour: Labels.WhiteDark },
    black_single_selected_disabled: { ...radio, disc: Labels.Quaternary, colour: Labels.WhiteDark },
    blue_multi_selected: { ...checkbox, disc: Functional.Blue },
    blue_multi_selected_disabled: { ...checkbox, disc: Functional.BlueSecondaryLabel },
    blue_single_selected: { ...radio, disc: Functional.Blue },
    blue_single_selected_disabled: { ...radio, disc: Functional.BlueSecondaryLabel },
    green_multi_selected: { ...checkbox, disc: Functional.Green },
    green_multi_selected_disabled: { ...checkbox, disc: Functional.GreenSecondaryLabel },
    green_single_selected: { ...radio, disc: Functional.Green },
    green_single_selected_disabled: { ...radio, disc: Functional.GreenSecondaryLabel },
    multi_selected: { ...checkbox, disc: Functional.Blue },
    single_selected: { ...radio, disc: Functional.Blue },
    unselect: { glyph: lucide('circle'), size: 20, colour: Labels.Quaternary },
    unselect_disabled: { glyph: lucide('circle'), size: 20, colour: Labels.Quinary, disc: Fills.Quaternary },

    ...inputs,
    ic_list_info: { glyph: lucide('info'), size: 20, zoom: 1.1, colour: Labels.Tertiary },
    list_icon_selected: { glyph: lucide('check'), size: 20, zoom: 1.1, colour: Functional.Blue },

    navigation_back: { glyph: lucide('chevron-left'), size: 24, zoom: 1.1, colour: Labels.Primary },
    navigation_close: { glyph: lucide('x'), size: 24, colour: Labels.Primary },
    navigation_first_extra_btn: { glyph: lucide('plus'), size: 24, colour: Labels.Primary },
    navigation_second_extra_btn: { glyph: lucide('ellipsis'), size: 24, colour: Labels.Primary },
    navigation_title_switch: { glyph: own('triangle-down'), size: 6, colour: Labels.Primary },
    tip_arrow: { glyph: own('tip-arrow'), size: 24, height: 6, colour: BackgroundsElevated.Primary },
  },

  // The pictures of the library for device plug-ins. Their colours fit both appearances.
  'packages/qxiot-sdk/src/ui/assets/images': {
    ic_checked: { glyph: lucide('check'), size: 20, colour: fixed('#007affff') },
    ic_radiobox_checked: { ...radio, colour: fixed('#ffffffff'), disc: fixed('#007affff') },
    ic_radiobox_unchecked: { glyph: lucide('circle'), size: 20, colour: fixed('#8e8e9399') },
    ic_multi_radiobox_checked: { ...checkbox, colour: fixed('#ffffffff'), disc: fixed('#007affff') },
    ic_multi_radiobox_unchecked: { glyph: lucide('circle'), size: 20, colour: fixed('#8e8e9399') },
    ic_options_sheet_view_selected: {
      glyph: lucide('check'),
      size: 30,
      zoom: 0.7,
      colour: fixed('#007affff'),
    },
    ic_right_arrow: { glyph: lucide('chevron-right'), size: 12, zoom: 1.4, colour: fixed('#000000ff') },
    ic_search_setting_delete: { glyph: lucide('trash-2'), size: 16, colour: fixed('#000000ff') },
  },

  'plugin/features/feature_login_page/authassets/images': {
    ...inputs,
    // Stretched over the page. It is only a gradient, so a small picture is enough.
    bg_app: { glyph: own('page'), size: 130, height: 282, colour: Backgrounds.Secondary },
    ic_checkbox_disable: { glyph: lucide('circle'), size: 16, colour: Labels.Tertiary },
    ic_checkbox_enable: { ...checkbox, size: 16, disc: Labels.Primary, colour: Labels.WhiteDark },
    ic_no_network: { ...empty, glyph: lucide('wifi-off') },
    ic_page_back: { glyph: lucide('chevron-left'), size: 20, zoom: 1.2, colour: Labels.Primary },
    ic_search: { glyph: lucide('search'), size: 16, colour: Labels.Tertiary },
    ic_search_clear: { ...inputs.ic_input_clear, size: 16 },
    icon_debug: { glyph: lucide('bug'), size: 20, colour: fixed('#000000ff') },

    ic_direct_email: { glyph: lucide('mail'), size: 20, colour: Labels.Primary },
    ic_direct_phone: { glyph: lucide('phone'), size: 20, colour: Labels.Primary },
    ic_logo_apple: { glyph: mark('apple'), size: 20, colour: Labels.Primary },
    ic_logo_ctid: { glyph: lucide('id-card'), size: 20, colour: Functional.Blue },
    ic_logo_facebook: { glyph: mark('facebook'), size: 20, colour: plain('#0866ffff') },
    ic_logo_google: { glyph: own('google'), size: 20, colour: plain('#000000ff') },
    ic_logo_huawei: { glyph: mark('huawei'), size: 20, colour: plain('#ff0000ff') },
    ic_logo_norvane: { glyph: own('logo'), size: 172, height: 26, colour: Labels.Primary },
    ic_logo_onepass: { glyph: lucide('smartphone'), size: 20, colour: Functional.Green },
    ic_logo_wechat: { glyph: mark('wechat'), size: 20, colour: plain('#07c160ff') },
  },

  'plugin/features/feature_message_center/messageassets/images': {
    delete: { glyph: lucide('trash-2'), size: 20, colour: Labels.Primary },
    nav_back: { glyph: lucide('chevron-left'), size: 20, zoom: 1.2, colour: Labels.Primary },
    no_network: { ...empty, glyph: lucide('wifi-off') },
    no_product: { ...empty, glyph: lucide('package-open') },
    promotion_message: { ...category, glyph: lucide('megaphone'), disc: Functional.Orange },
    settings: { glyph: lucide('settings'), size: 20, colour: Labels.Primary },
    share_message: { ...category, glyph: lucide('users'), disc: Functional.Green },
    system_message: { ...category, glyph: lucide('bell'), disc: Functional.Blue },
  },

  'plugin/features/feature_personal_center/profileassets/images': {
    navBackIcon: { glyph: lucide('chevron-left'), size: 24, zoom: 1.1, colour: Labels.Primary },
    menuRightArrowIcon: { glyph: lucide('chevron-right'), size: 12, zoom: 1.4, colour: Labels.Quaternary },
    avtarNameArrow: { glyph: lucide('chevron-right'), size: 12, zoom: 1.4, colour: Labels.Tertiary },
    messageSetArrow: { glyph: lucide('chevron-right'), size: 12, zoom: 1.4, colour: Functional.Green },

    // Stretched over the page or a card.
    profile_back: { glyph: own('page'), size: 130, height: 282, colour: Backgrounds.Grouped },
    memberBack: { glyph: own('card'), size: 164, height: 94, colour: plain('#e0a83eff') },
    memberBackLong: { glyph: own('card'), size: 341, height: 94, colour: plain('#e0a83eff') },
    memberBacVip: { glyph: own('crown'), size: 170, height: 94, colour: plain('#e0a83e40') },
    menuServiceBack: { glyph: own('card'), size: 164, height: 94, colour: plain('#5aa0f0ff') },
    memberCenterBack: { ...card, glyph: lucide('crown'), colour: plain('#c98a1bff') },
    menuServiceCenter: { ...card, glyph: lucide('headset'), colour: plain('#3d84dbff') },

    menuDeviceShareIcon: { ...menu, glyph: lucide('share-2') },
    menuIconSpeaker: { ...menu, glyph: lucide('speaker') },
    menuSetIcon: { ...menu, glyph: lucide('settings') },
    menuConnectusIcon: { ...menu, glyph: lucide('message-circle-question-mark') },
    menuIconConnect: { ...menu, glyph: lucide('headphones') },
    menuIconAbout: { ...menu, glyph: lucide('info') },
    menuIconDeveloper: { ...menu, glyph: lucide('code') },

    settingTheme: { ...menu, glyph: lucide('palette') },
    setThemeIcon: { ...menu, glyph: lucide('palette') },
    setMessageIcon: { ...menu, glyph: lucide('bell') },
    setLangIcon: { ...menu, glyph: lucide('languages') },
    setUpdateIcon: { ...menu, glyph: lucide('circle-arrow-up') },
    netsetIcon: { ...menu, glyph: lucide('wifi') },
    setClearIcon: { ...menu, glyph: lucide('brush-cleaning') },
    setRoomIcon: { ...menu, glyph: lucide('house') },
    setSelect: { glyph: own('dot'), size: 12, colour: Labels.WhiteWhite, disc: Functional.Blue },
    setUnselect: { glyph: lucide('circle'), size: 16, colour: Labels.Quaternary },
    setGreenSelect: { ...checkbox, disc: Functional.Green },
    setGreenUnselect: { glyph: lucide('circle'), size: 20, colour: Labels.Quaternary },
    settingSelect: { glyph: lucide('check'), size: 20, colour: Functional.Blue },
    cardStyleBig: { glyph: own('cards-big'), size: 100, height: 140, colour: Labels.Quaternary },
    cardStyleSmall: { glyph: own('cards-small'), size: 100, height: 140, colour: Labels.Quaternary },
    help: { glyph: lucide('circle-question-mark'), size: 14, zoom: 1.1, colour: Labels.Tertiary },
    fireUpdateLogo: { glyph: lucide('circle-arrow-up'), size: 240, zoom: 0.6, colour: Functional.Blue },
    aboutLogo: { glyph: own('mark'), size: 64, colour: Labels.Primary },
    feedbackLogo: { glyph: lucide('message-square-text'), size: 20, colour: Functional.Blue },

    avatarDefault: {
      glyph: lucide('user'),
      size: 80,
      zoom: 0.6,
      colour: Labels.WhiteWhite,
      disc: plain('#a9b4c2ff'),
    },
    chooseAvatarFromAlbum: { glyph: lucide('image'), size: 24, colour: Labels.Primary },
    edit: { glyph: lucide('pencil'), size: 16, colour: Labels.Tertiary },
    copyUid: { glyph: lucide('copy'), size: 16, colour: Labels.Tertiary },
    confirm: { glyph: lucide('check'), size: 24, colour: Functional.Blue },
    delete: { glyph: lucide('trash-2'), size: 24, colour: Labels.WhiteWhite },
    authDelete: inputs.ic_input_clear,
    inoutDelete: inputs.ic_input_clear,
    inputClearIcon: inputs.ic_input_clear,
    passwordShowIcon: inputs.ic_pwd_clear_text,
    passwordHideIcon: inputs.ic_pwd_mask_text,

    feedbackHistory: { glyph: lucide('history'), size: 24, colour: Labels.Primary },
    feedbackSelectDevice: { glyph: lucide('chevron-down'), size: 16, colour: Labels.Tertiary },
    feedbackSelect: { ...checkbox, disc: Functional.Blue },
    feedbackAdd: { glyph: lucide('plus'), size: 24, colour: Labels.Tertiary },
    feedbackDelete: {
      glyph: lucide('x'),
      size: 20,
      zoom: 0.6,
      colour: Labels.WhiteWhite,
      disc: plain('#00000099'),
    },
    retryLightQmark: { glyph: lucide('rotate-cw'), size: 24, colour: Labels.Tertiary },
    retryQmark: { glyph: lucide('rotate-cw'), size: 24, colour: Labels.Primary },

    no_network: { ...empty, glyph: lucide('wifi-off') },
    no_content: { ...empty, size: 144, glyph: lucide('inbox') },
    empty: { ...empty, glyph: lucide('package-open') },
    deviceBig: { ...device, size: 120 },
    deviceSmall: { ...device, size: 64 },

    wechatLogo: { glyph: mark('wechat'), size: 40, colour: plain('#07c160ff') },
    ctidLogo: { glyph: lucide('id-card'), size: 40, colour: Functional.Blue },
    huaweiLogo: { glyph: mark('huawei'), size: 40, colour: plain('#ff0000ff') },
    googleLogo: { glyph: own('google'), size: 40, colour: plain('#000000ff') },
    facebookLogo: { glyph: mark('facebook'), size: 40, colour: plain('#0866ffff') },
    appleLogo: { glyph: mark('apple'), size: 40, colour: Labels.Primary },

    siri: { ...assistant, glyph: lucide('audio-lines') },
    assistant: { ...assistant, glyph: mark('googleassistant'), colour: plain('#4285f4ff') },
    googlehome: { ...assistant, glyph: mark('googlehome'), colour: plain('#4285f4ff') },
    alexa: { ...assistant, glyph: lucide('circle-dot') },
    yandex: { ...assistant, glyph: lucide('audio-waveform') },
    xiaoai: { ...assistant, glyph: mark('xiaomi'), colour: plain('#ff6900ff') },
    xiaodu: { ...assistant, glyph: mark('baidu'), colour: plain('#2932e1ff') },
    tianmao: { ...assistant, glyph: lucide('cat') },

    connectCallIcon: { ...menu, glyph: lucide('phone') },
    connectEmailIcon: { ...menu, glyph: lucide('mail') },
    connectWechatIcon: { ...menu, glyph: mark('wechat') },
    connectQuestionIcon: { ...menu, glyph: lucide('circle-question-mark') },
    connectWarrantyIcon: { ...menu, glyph: lucide('shield-check') },
    connectOnlineServiceIcon: { ...menu, glyph: lucide('message-circle-more') },
    connectProductInfoIcon: { ...menu, glyph: lucide('file-text') },
    connectWashingMachineIcon: { ...product, glyph: lucide('washing-machine') },
    connectScrubberIcon: { ...product, glyph: own('wet-dry-vacuum') },
    connectLawnMowerIcon: { ...product, glyph: own('lawn-mower') },
    connectSweeperIcon: { ...product, glyph: own('robot-vacuum') },
  },
};
