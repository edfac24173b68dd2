/** Whether the texts run from right to left. Judges the language that is read, not the code that the phone reports. */
export const isRTLLanguage = ({ language }: { language?: string }) => language === 'ar' || language === 'he';
