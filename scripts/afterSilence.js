/**
 * Gives up once nothing was heard for so many seconds. They are counted one by one, because a single long timer would
 * also run out while the machine sleeps.
 *
 * @param {number} limit
 * @param {() => void} giveUp
 */
export function afterSilence(limit, giveUp) {
  let seconds = 0;
  const timer = setInterval(() => {
    seconds += 1;
    if (seconds === limit) giveUp();
  }, 1000).unref();
  return {
    hear() {
      seconds = 0;
    },
    stop: () => clearInterval(timer),
  };
}
