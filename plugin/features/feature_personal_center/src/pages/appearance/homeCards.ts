import { QXPluginDarkMode as host } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { hostSetting } from '../../shell/host/hostSetting';
import { EventIds, EventNames, EventReporter } from '../../shell/statistics/EventReporter';
import { type CardStyle, ThemeStore } from '../../shell/theme/ThemeStore';

const cardStyle = hostSetting<CardStyle>({
  tag: 'setCardStyle',
  read: () =>
    attempt('主题初始化失败:', Promise.resolve(host?.getCardStyle?.().then(style => (style ? 1 : 0)))),
  write: async style => host?.setCardStyle?.(style),
  shown: () => ThemeStore.getState().cardStyle,
  show: style => ThemeStore.setState({ cardStyle: style }),
});

/** Older phone apps can't change how their home page looks. */
export const offersCardStyles = (): boolean => Boolean(host?.getCardStyle && host.setCardStyle);

/** Shows the card style that the phone app's home page has. */
export const readCardStyle = cardStyle.load;

/** Changes the card style of the phone app's home page. */
export async function chooseCardStyle(style: CardStyle): Promise<void> {
  if (!(await cardStyle.choose(style))) return;
  EventReporter.reportEvent(EventIds.home_page, EventNames.home_page_card_style, {
    result: style === 0 ? '1' : '2',
  });
}
