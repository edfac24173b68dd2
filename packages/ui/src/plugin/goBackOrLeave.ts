interface Stack {
  canGoBack(): boolean;
  goBack(): void;
}

/** Returns to the page below, or leaves the plug-in from its first page. */
export function goBackOrLeave(stack: Stack, leave: () => void): void {
  if (stack.canGoBack()) stack.goBack();
  else leave();
}
