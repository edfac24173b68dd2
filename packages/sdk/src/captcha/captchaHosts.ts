const defaultTag = 'DEFAULT_KEY';

/** The mounted dialogs of one kind of captcha by tag. A plug-in's root mounts one, without a tag. */
export function captchaHosts<Show extends (...request: never[]) => () => void>() {
  const shows = new Map<string, Show>();
  return {
    /** Answers how to take the dialog out again. */
    add(show: Show, tag = defaultTag) {
      shows.set(tag, show);
      return () => void shows.delete(tag);
    },
    under: (tag = defaultTag) => shows.get(tag),
  };
}
