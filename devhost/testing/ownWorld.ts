/** Gives each test file a world of its own, so that files can run at the same time. */
history.replaceState(null, '', `${location.href}&world=${crypto.randomUUID()}`);
