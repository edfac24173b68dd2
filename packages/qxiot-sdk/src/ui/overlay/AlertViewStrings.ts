import { ConfigLoader } from '../ConfigLoader';

const tables: Record<string, [ok: string, cancel: string]> = {
  'zh-Hans': ['确定', '取消'],
  'zh-Hant': ['確定', '取消'],
  en: ['OK', 'Cancel'],
  fr: ['OK', 'Annuler'],
  de: ['OK', 'Abbrechen'],
  es: ['OK', 'Cancelar'],
  it: ['OK', 'Annulla'],
  ja: ['OK', 'キャンセル'],
  ko: ['확인', '취소'],
  ru: ['ОК', 'Отмена'],
  he: ['אישור', 'ביטול'],
  id: ['OK', 'Batal'],
  pl: ['OK', 'Anuluj'],
  ro: ['OK', 'Anulare'],
  th: ['ตกลง', 'ยกเลิก'],
  uk: ['OK', 'Скасувати'],
  vi: ['OK', 'Hủy bỏ'],
  pt: ['OK', 'Cancelar'],
  ms: ['OK', 'Batal'],
  tr: ['OK', 'İptal'],
  'es-LA': ['OK', 'Cancelar'],
  ar: ['موافق', 'إلغاء'],
};

const text = (at: 0 | 1) => tables[ConfigLoader.currentLang]?.[at] ?? '***';

/** In the language at the moment of reading. */
export const AlertViewStrings = {
  get alertOk() {
    return text(0);
  },
  get alertCancel() {
    return text(1);
  },
};
