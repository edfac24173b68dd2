import { useCallback, useRef } from 'react';
import type { Image } from 'react-native';
import type { CheckTips } from './CorvCheckTipsView';

/** Ties the bubble that asks for consent to the box that gives it. */
export function useConsentTips() {
  const box = useRef<Image>(null);
  const tips = useRef<CheckTips>(null);
  const point = useCallback(() => {
    box.current?.measure((_x, _y, width, _height, pageX, pageY) => {
      tips.current?.setPosition(pageX + width / 2, pageY);
    });
  }, []);
  const show = useCallback(() => {
    point();
    tips.current?.setVisible(true);
  }, [point]);
  return { box, tips, point, show };
}
