/**
 * Every picture that the code requires, by the folder it lies in.
 *
 * @typedef {Record<string, string>} Colour by appearance, which is also the folder's name
 * @typedef {object} Icon
 * @property {string} glyph an SVG file that draws in the current colour
 * @property {Colour} colour
 * @property {number} size the largest width at which a page shows it
 * @property {number} [height] unless it is a square
 * @property {number} [zoom] of the glyph within the picture
 * @property {Colour} [disc] a filled circle behind the glyph
 */

/** Symbols and marks of third parties come from libraries, what only we have from the folder beside this file. */
const lucide = (/** @type {string} */ name) => `node_modules/lucide-static/icons/${name}.svg`;
const mark = (/** @type {string} */ name) => `node_modules/simple-icons/icons/${name}.svg`;
const own = (/** @type {string} */ name) => `scripts/icons/glyphs/${name}.svg`;

const plain = (/** @type {string} */ colour) => ({ light: colour, dark: colour });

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
const Backgrounds = { Secondary: { light: '#f8f8fcff', dark: '#000000ff' } };
const BackgroundsElevated = { Primary: { light: '#ffffffff', dark: '#2c2c2eff' } };

/** A chosen radio button is a disc with a dot, a ticked box one with a tick. */
const radio = { glyph: own('dot'), size: 20, colour: Labels.WhiteWhite };
const checkbox = { glyph: lucide('check'), size: 20, zoom: 0.65, colour: Labels.WhiteWhite };

/** What a page shows in place of its content. */
const empty = { size: 120, zoom: 0.5, colour: Labels.Quaternary, disc: Fills.Quaternary };

/** Stands before the name of a category. */
const category = { size: 40, zoom: 0.5, colour: Labels.WhiteWhite };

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
    ic_list_info: { glyph: lucide('info'), size: 16, zoom: 1.1, colour: Labels.Tertiary },
    list_icon_selected: { glyph: lucide('check'), size: 20, zoom: 1.1, colour: Functional.Blue },

    navigation_back: { glyph: lucide('chevron-left'), size: 24, zoom: 1.1, colour: Labels.Primary },
    navigation_close: { glyph: lucide('x'), size: 24, colour: Labels.Primary },
    navigation_first_extra_btn: { glyph: lucide('plus'), size: 24, colour: Labels.Primary },
    navigation_second_extra_btn: { glyph: lucide('ellipsis'), size: 24, colour: Labels.Primary },
    navigation_title_switch: { glyph: own('triangle-down'), size: 6, colour: Labels.Primary },
    tip_arrow: { glyph: own('tip-arrow'), size: 24, height: 6, colour: BackgroundsElevated.Primary },
  },

  'plugin/features/feature_login_page/authassets/images': {
    ...inputs,
    // Stretched over the page: a glow needs no detail.
    bg_app: { glyph: own('page'), size: 130, height: 282, colour: Backgrounds.Secondary },
    ic_checkbox_disable: { glyph: lucide('circle'), size: 16, colour: Labels.Tertiary },
    ic_checkbox_enable: { ...checkbox, size: 16, disc: Labels.Primary, colour: Labels.WhiteDark },
    ic_no_network: { ...empty, glyph: lucide('wifi-off') },
    ic_page_back: { glyph: lucide('chevron-left'), size: 20, zoom: 1.2, colour: Labels.Primary },
    ic_search: { glyph: lucide('search'), size: 16, colour: Labels.Tertiary },
    ic_search_clear: { ...inputs.ic_input_clear, size: 16 },
    icon_debug: { glyph: lucide('bug'), size: 20, colour: { general: '#000000ff' } },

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
};
