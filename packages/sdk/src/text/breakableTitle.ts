/** A title such as "Washer/Dryer", whose line may end after the slash. */
export const breakableTitle = (title: string) => title.replaceAll('/', '/\u200b');
