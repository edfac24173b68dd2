/** Right to left are Arabic and Hebrew as such: their regional forms have no texts and read English. */
export const isRTLLanguage = ({ language }: { language?: string }) => language === 'ar' || language === 'he';
