/**
 * Whether texts are written from right to left. Pass the language of the texts, which can be another one than the
 * phone's.
 */
export const isRTLLanguage = ({ language }: { language?: string }) => language === 'ar' || language === 'he';
