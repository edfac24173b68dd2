/**
 * The script of the slider captcha. The user drags the knob to the end with the mouse, a finger or the arrow keys. The
 * visible parts have the vendor's ids, since the page around them uses these for its styles. What the user really moves
 * is an invisible range input above them.
 */
export const sliderCaptcha = `
window.initAliyunCaptcha = options => {
  const { width, height } = options.slideStyle;
  const text = options.language === 'cn' ? '请向右滑动' : 'Slide to the right';
  const layer = 'position: absolute; top: 0; left: 0; height: 100%; ';
  const track = document.createElement('div');
  track.id = 'aliyunCaptcha-sliding-body';
  track.style.cssText = 'position: relative; font-family: system-ui; width: ' + width + 'px; height: ' + height + 'px';
  track.innerHTML =
    '<div id="aliyunCaptcha-sliding-text" style="' + layer + 'width: 100%; display: grid; place-items: center"></div>' +
    '<div id="aliyunCaptcha-sliding-left" style="' + layer + '"></div>' +
    '<div id="aliyunCaptcha-sliding-slider" style="' + layer + 'aspect-ratio: 1; display: grid; place-items: center;' +
    ' background: #fff; color: #888; box-shadow: 0 0 4px #0003">➜</div>' +
    '<input type="range" value="0" style="' + layer + 'width: 100%; margin: 0; opacity: 0; cursor: grab">';
  const [label, passed, knob, range] = track.children;
  label.textContent = text;
  range.setAttribute('aria-label', text);
  const move = () => {
    const left = (range.value / 100) * (width - height);
    knob.style.left = left + 'px';
    passed.style.width = left + height + 'px';
  };
  range.oninput = () => {
    move();
    if (range.value !== '100') return;
    range.disabled = true;
    options.captchaVerifyCallback('passed-' + options.SceneId);
  };
  range.onpointerup = () => {
    if (range.disabled) return;
    range.value = 0;
    move();
  };
  document.querySelector(options.element).append(track);
  options.getInstance({ refresh() {} });
};`;

/** The script of the invisible captcha, which always passes. */
export const invisibleCaptcha = `
window.grecaptcha = { enterprise: {
  ready: callback => callback(),
  execute: async siteKey => 'passed-' + siteKey,
} };`;
