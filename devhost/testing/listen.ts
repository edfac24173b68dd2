/** What a screen reader says by itself from now on: texts that appear in a live region which was there before them. */
export function listen({ document }: Window): string[] {
  const heard: string[] = [];
  new MutationObserver(changes => {
    for (const { target, addedNodes } of changes) {
      const isText = target.nodeType === Node.TEXT_NODE;
      const place = isText ? target.parentElement : (target as Element);
      if (!place?.closest('[aria-live=polite]')) continue;
      const added = isText ? [target] : [...addedNodes];
      heard.push(...added.map(node => node.textContent ?? '').filter(Boolean));
    }
  }).observe(document, { subtree: true, childList: true, characterData: true });
  return heard;
}
