import { expect, test } from 'vitest';
import { getCaptchaLightHtml as recaptchaPage } from './recaptcha/recaptchaPage';
import { getCaptchaDarkHtml } from './slider/sliderPage';
import { sliderWidth } from './slider/sliderWidth';

test('texts of the cloud stay texts in the pages that they go into', () => {
  const hostile = '</script><script>window.taken = true;\u2028"\'';
  for (const html of [
    getCaptchaDarkHtml(hostile, hostile, hostile, hostile, 320),
    recaptchaPage(hostile, hostile),
  ]) {
    const page = new DOMParser().parseFromString(html, 'text/html');
    expect([...page.scripts].filter(script => script.text.startsWith('window.taken'))).toEqual([]);
    expect(html).not.toContain('\u2028');
  }
});

test('the slider fits its window', () => {
  const widths = [300, 390, 420, 600].map(window => Object.values(sliderWidth(window)));
  expect(widths).toEqual([
    [300, 0],
    [320, 21],
    [340, 24],
    [360, 104],
  ]);
});
