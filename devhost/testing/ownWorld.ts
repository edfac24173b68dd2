/** The page of each test file is a phone of its own, so that files that run at the same time don't meet. */
history.replaceState(null, '', `${location.href}&world=${crypto.randomUUID()}`);
