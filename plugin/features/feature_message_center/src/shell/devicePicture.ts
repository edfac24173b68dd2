/** Of a device that has none, too: the kit's photo rows leave out a row without source, name and all. */
export const devicePicture = (address: string) => ({ uri: address || undefined });
