/** The slider captcha's script: a person drags the knob to the end, with the mouse, a finger or the arrow keys. */
const slider = `
window.initAliyunCaptcha = options => {
  const track = document.createElement('div');
  track.id = 'aliyunCaptcha-sliding-body';
  track.style.cssText = 'position: relative; width: ' + options.slideStyle.width + 'px; height: ' + options.slideStyle.height + 'px';
  const text = options.language === 'cn' ? '请向右滑动' : 'Slide to the right';
  track.innerHTML = '<span id="aliyunCaptcha-sliding-text" style="position: absolute; inset: 0; display: grid; place-items: center; font-family: system-ui"></span>' +
    '<input type="range" min="0" max="100" value="0" style="position: absolute; inset: 0; width: 100%; height: 100%; margin: 0; accent-color: #7ac23c">';
  track.firstChild.textContent = text;
  const knob = track.lastChild;
  knob.setAttribute('aria-label', text);
  knob.oninput = () => {
    if (knob.value !== '100') return;
    knob.disabled = true;
    options.captchaVerifyCallback('passed-' + options.SceneId);
  };
  document.querySelector(options.element).append(track);
  options.getInstance({ refresh() {} });
};`;

/** The other captcha answers by itself. */
const invisible = `
window.grecaptcha = { enterprise: {
  ready: callback => callback(),
  execute: async siteKey => 'passed-' + siteKey,
} };`;

export const captchaScripts: Record<string, string> = {
  'captcha-frontend/aliyunCaptcha/AliyunCaptcha.js': slider,
  'recaptcha/enterprise.js': invisible,
};
