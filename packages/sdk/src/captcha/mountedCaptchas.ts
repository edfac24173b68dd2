const defaultTag = 'DEFAULT_KEY';

/**
 * Registers the mounted dialogs of one kind of captcha, by tag. A plug-in's root mounts a single one, without a tag.
 */
export function mountedCaptchas<Show extends (...request: never[]) => () => void>() {
  const shows = new Map<string, Show>();
  return {
    /** Returns a function that removes the dialog again, unless the next start of the plug-in has mounted its own. */
    add(show: Show, tag = defaultTag) {
      shows.set(tag, show);
      return () => {
        if (shows.get(tag) === show) shows.delete(tag);
      };
    },
    under: (tag = defaultTag) => shows.get(tag),
  };
}
