import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXPluginDarkMode as host } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { changeSetting } from '../../shell/host/changeSetting';
import { EventIds, EventNames, EventReporter } from '../../shell/statistics/EventReporter';
import { type CardStyle, ThemeStore } from '../../shell/theme/ThemeStore';

const beginAnswer = loadOrder();
/** The choices that the phone app hasn't answered yet. Until it has, it may tell the former one. */
let openChoices = 0;

/** Older phone apps can't change how their home page looks. */
export const offersCardStyles = (): boolean => Boolean(host?.getCardStyle && host.setCardStyle);

/** Shows the card style that the phone app's home page has. */
export async function readCardStyle(): Promise<void> {
  if (openChoices > 0) return;
  const isNewest = beginAnswer();
  const style = await patiently(host)?.getCardStyle?.();
  if (isNewest()) ThemeStore.getState().setCardStyle(style ? 1 : 0);
}

/** Changes the card style of the phone app's home page. It shows at once, and goes again if the phone app refuses. */
export async function chooseCardStyle(style: CardStyle): Promise<void> {
  const isNewest = dropLoads(beginAnswer);
  const { cardStyle: former, setCardStyle } = ThemeStore.getState();
  setCardStyle(style);
  openChoices += 1;
  try {
    await changeSetting(
      { write: value => patiently(host)?.setCardStyle?.(value), read: () => host?.getCardStyle?.() },
      style,
    );
  } catch (error) {
    // The former choice may have been refused as well.
    const kept = await attempt('getCardStyle', Promise.resolve(host?.getCardStyle?.()));
    if (isNewest()) setCardStyle(kept ?? former);
    throw error;
  } finally {
    openChoices -= 1;
  }
  EventReporter.reportEvent(EventIds.home_page, EventNames.home_page_card_style, {
    result: style === 0 ? '1' : '2',
  });
}
