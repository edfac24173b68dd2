import type { MessageRoutes } from '../../plugin/features/feature_message_center/src/shell/PageName';
import type { News } from '../cloud/news';
import { cloud, field, find, form, host, session } from './page';
import { comeToFront, openPlugin } from './screen';

const notification = find('.notification');

/** The page of the message center that each notification opens. */
const pages: Record<News, keyof MessageRoutes> = {
  acceptance: 'ShareMessage',
  message: 'SystemMessage',
  promotion: 'PromotionMessage',
  reply: 'SystemMessage',
  share: 'ShareMessage',
  warning: 'MessageCenterMain',
};

const hide = () => {
  notification.hidden = true;
};
let gone: ReturnType<typeof setTimeout>;

function open(page: string): void {
  hide();
  if (field('component').value === 'MessageApp' && !host()?.closed) {
    comeToFront();
    host()?.emit('MessageCenterEvent', { page });
    return;
  }
  field('component').value = 'MessageApp';
  openPlugin({ page });
}

/** Triggers an event in the cloud, shows the notification, and lets an open message center update itself. */
async function send(what: News): Promise<void> {
  const { subject = '', content = '' } = await cloud().tell(session()?.uid ?? 0, what);
  if (!subject || !find<HTMLInputElement>('#online').checked) return;
  host()?.emit('MessageCenterWillAppear');
  if (!field('mayNotify').checked) return;
  const title = document.createElement('b');
  title.textContent = subject;
  notification.replaceChildren(title, content);
  notification.onclick = () => open(pages[what]);
  notification.hidden = false;
  clearTimeout(gone);
  gone = setTimeout(hide, 5000);
}

// It may be for another user or another phone.
form.addEventListener('change', hide);

for (const button of document.querySelectorAll<HTMLElement>('[data-news]')) {
  button.addEventListener('click', () => send(button.dataset.news as News));
}
