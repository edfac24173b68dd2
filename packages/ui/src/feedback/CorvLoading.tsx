import { useMemo } from 'react';
import { OnTop } from '../overlay/OnTop';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { BusyCover } from './BusyCover';
import { spinner } from './spinner';
import { useLoadingStore } from './useLoadingStore';
import { useSpokenWait } from './useSpokenWait';

/** A loading animation over everything that is open. It blocks all touches while it is visible. */
export function QXLoading({ visible }: { visible: boolean }) {
  const color = useUIThemeStore(state => state.theme.colors.Labels.Primary);
  const animation = useMemo(() => spinner(color, 50), [color]);
  const label = useSpokenWait(visible);
  return <OnTop>{visible && <BusyCover animation={animation} label={label} />}</OnTop>;
}

/** The plug-in's loading overlay. Mount it once, above the pages. */
export function CorvLoading() {
  return <QXLoading visible={useLoadingStore(state => state.isLoading)} />;
}
