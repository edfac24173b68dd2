/** @import { Person } from './personAt.js' */
/** @import { startPlugin } from './startPlugin.js' */

/** @typedef {Awaited<ReturnType<typeof startPlugin>>} Plugin */

/**
 * React Navigation's object for one page.
 *
 * @typedef {{
 *   getState(): { routeNames: string[] },
 *   navigate(page: string, parameters: object): void,
 *   canGoBack(): boolean,
 *   popToTop(): void,
 * }} Navigation
 */

const account = { userName: 'user@example.com', isPhoneType: false, region: { abbr: 'US', code: '1' } };

/** What the pages of the account plug-ins need to know. All of them get all of it. */
const parameters = {
  duid: 'vacuum-1000',
  name: 'user@example.com',
  kind: 'email',
  countrycode: '',
  country: '',
  feedbackItem: { feedbackId: '1', title: 'Feedback' },
  document: 'userAgreement',

  ...account,
  username: account.userName,
  type: 'Email',
  getVerificationCodeParam: account,
  pageTitle: 'user_agreement',
  pageUrls: { en: 'about:blank' },
};

/** @param {Plugin} plugin @returns {Navigation | undefined} */
function navigationOf(plugin) {
  for (const { instance } of plugin.shown()) {
    for (let fiber = instance.return; fiber; fiber = fiber.return) {
      const { navigation, route } = fiber.memoizedProps ?? {};
      if (navigation && route) return navigation;
    }
  }
  return undefined;
}

/** The names of all pages. A plug-in without React Navigation has none. @param {Plugin} plugin */
export const pagesOf = plugin => navigationOf(plugin)?.getState().routeNames ?? [];

/**
 * Opens each page once, and waits until it is loaded.
 *
 * @param {Plugin} plugin
 * @param {Person} person
 * @param {string[]} [pages]
 * @param {object} [given] the parameters for each
 */
export async function openPages(plugin, person, pages = pagesOf(plugin), given = parameters) {
  const navigation = navigationOf(plugin);
  if (!navigation) throw new Error('No page shows');
  for (const page of pages) {
    navigation.navigate(page, given);
    let now = '';
    await person.waitFor(`the page ${page}`, () => {
      const before = now;
      const views = plugin.shown();
      now = views.map(({ name, props }) => props.text ?? name).join();
      const isLoading = views.some(({ props }) => props.role === 'progressbar');
      return now === before && !isLoading;
    });
    if (navigation.canGoBack()) navigation.popToTop();
  }
}
