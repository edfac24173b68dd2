import { type CloudRequest, text } from './CloudRequest';

/** The voice assistants, by their names in addresses. */
const assistants: Record<string, string> = {
  xiaoai: '小爱同学',
  tianmao: '天猫精灵',
  xiaodu: '小度',
  'google-home': 'Google Home',
  'google-assistant': 'Google Assistant',
  yandex: 'Yandex',
};

const languages: Record<string, { title: string; steps: string[] }> = {
  zh: { title: '连接', steps: ['打开音箱的应用。', '添加 Norvane 技能并登录。', '说出：“开始清扫。”'] },
  en: {
    title: 'Connect',
    steps: [
      'Open the app of your speaker.',
      'Add the Norvane service and log in to it.',
      'Say: “Start cleaning.”',
    ],
  },
  ja: {
    title: '接続',
    steps: [
      'スピーカーのアプリを開きます。',
      'Norvane を追加してログインします。',
      '「掃除して」と話しかけます。',
    ],
  },
  ru: {
    title: 'Подключение',
    steps: ['Откройте приложение колонки.', 'Добавьте Norvane и войдите.', 'Скажите: «Начни уборку».'],
  },
};

/**
 * The instructions for connecting a voice assistant. Chinese ones are requested with `type`, all others with `lang`,
 * which consists of a language and the name.
 */
export function tutorialPage(place: string, { type, lang }: CloudRequest['fields']): string | undefined {
  if (place !== 'files/qx_app/voice-assistant-tutorial.html') return undefined;
  const [, code = '', name = ''] = /^(\w\w)-(.+)$/.exec(type ? `zh-${type}` : text(lang)) ?? [];
  const [words, assistant] = [languages[code], assistants[name]];
  if (!words || !assistant) return undefined;
  return `<!doctype html>
<html lang="${code}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${assistant}</title>
<style>:root { color-scheme: light dark; font: 16px/1.6 system-ui } h1 { font-size: 20px } li { margin: 12px 0 }</style>
<h1>${words.title} · ${assistant}</h1>
<ol>${words.steps.map(step => `<li>${step}</li>`).join('')}</ol></html>`;
}
