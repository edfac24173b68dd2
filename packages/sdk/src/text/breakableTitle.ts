/** Lets a line end after a slash, as in "Washer/Dryer". */
export const breakableTitle = (title: string) => title.replaceAll('/', '/\u200b');
