/** Collects what screen readers announce from now on: texts that are added to a live region after that is there. */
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
