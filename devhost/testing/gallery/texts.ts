import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';

/** Texts like those of real pages. German has the longest words, and Arabic is written from right to left. */
const texts = {
  en: {
    language: 'Language',
    english: 'English',
    update: 'Firmware update available',
    security: 'Account and security',
    securityExplained: 'Change your password, link your phone number or e-mail address',
    robot: 'Robot vacuum in the living room',
    cancel: 'Cancel',
    confirm: 'Save changes',
    agree: 'Join the user experience program and send anonymous statistics',
    remove: 'Delete',
    birthday: 'Birthday',
    region: 'Region',
  },
  de: {
    language: 'Sprache',
    english: 'Deutsch',
    update: 'Firmwareaktualisierung verfügbar',
    security: 'Kontosicherheitseinstellungen',
    securityExplained: 'Passwort ändern, Telefonnummer oder E-Mail-Adresse verknüpfen',
    robot: 'Saugroboter im Wohnzimmer',
    cancel: 'Abbrechen',
    confirm: 'Datenschutzeinstellungen speichern',
    agree: 'Am Programm zur Verbesserung der Benutzererfahrung teilnehmen und Nutzungsstatistiken senden',
    remove: 'Löschen',
    birthday: 'Geburtstag',
    region: 'Region',
  },
  ar: {
    language: 'اللغة',
    english: 'العربية',
    update: 'يتوفر تحديث للبرنامج الثابت',
    security: 'الحساب والأمان',
    securityExplained: 'تغيير كلمة المرور أو ربط رقم الهاتف أو البريد الإلكتروني',
    robot: 'مكنسة روبوتية في غرفة المعيشة',
    cancel: 'إلغاء',
    confirm: 'حفظ التغييرات',
    agree: 'الانضمام إلى برنامج تجربة المستخدم وإرسال إحصاءات مجهولة الهوية',
    remove: 'حذف',
    birthday: 'تاريخ الميلاد',
    region: 'المنطقة',
  },
  'zh-Hans': {
    language: '语言',
    english: '简体中文',
    update: '有可用的固件更新',
    security: '账号与安全',
    securityExplained: '修改密码，绑定手机号或邮箱',
    robot: '客厅的扫地机器人',
    cancel: '取消',
    confirm: '保存修改',
    agree: '加入用户体验计划并发送匿名统计数据',
    remove: '删除',
    birthday: '生日',
    region: '地区',
  },
};

export const useTexts = () =>
  useLanguageStore(store => texts[store.language as keyof typeof texts] ?? texts.en);
