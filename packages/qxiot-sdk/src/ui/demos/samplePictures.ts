const picture = (data: string) => ({ uri: `data:image/png;base64,${data}` });

/** Pictures of a sky that need no network and look right in any size. */
export const samplePictures = {
  evening: picture(
    'iVBORw0KGgoAAAANSUhEUgAAAAQAAAAECAIAAAAmkwkpAAAAHklEQVR42mP4v6UCjhhO9LTCEcPElElwxBBlswCOABPPGwWvM0FUAAAAAElFTkSuQmCC',
  ),
  morning: picture(
    'iVBORw0KGgoAAAANSUhEUgAAAAQAAAAECAIAAAAmkwkpAAAAHklEQVR42mOouPQBjhhit+yDIwanaT1wxKBREQVHAAFDGZ0QkwCJAAAAAElFTkSuQmCC',
  ),
};
