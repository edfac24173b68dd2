const defaultTag = 'DEFAULT_KEY';

/**
 * Registers the mounted dialogs of one kind of captcha, by tag. A plug-in's root mounts a single one, without a tag.
 */
export function mountedCaptchas<Show extends (...request: never[]) => () => void>() {
  const shows = new Map<string, Show>();
  return {
    /** Returns a function that removes the dialog again. */
    add(show: Show, tag = defaultTag) {
      shows.set(tag, show);
      return () => void shows.delete(tag);
    },
    under: (tag = defaultTag) => shows.get(tag),
  };
}
