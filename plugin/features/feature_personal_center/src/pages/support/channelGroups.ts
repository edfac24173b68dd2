/**
 * Sorts what support offers into groups of channels, in the order in which they are shown. Logs
 * have a group whatever the offer, and groups without a channel are dropped: a mower with neither
 * chat, email nor tester yields [['warranty'], ['logs']].
 */
export type Channel = 'hotline' | 'email' | 'wechat' | 'warranty' | 'liveChat' | 'logs' | 'internalTest';

interface Offer {
  isForLawnMowers: boolean;
  hasHotline?: boolean;
  hasEmail?: boolean;
  isInChina?: boolean;
  hasLiveChat?: boolean | undefined;
  isTester?: boolean;
}

/** Which ways to reach support there are, group by group. */
export function channelGroups(offer: Offer): Channel[][] {
  const only = (channel: Channel, isOffered?: boolean) => (isOffered ? [channel] : []);
  const email = only('email', offer.hasEmail);
  const groups = offer.isForLawnMowers
    ? [['warranty' as const], [...only('liveChat', offer.hasLiveChat), ...email]]
    : [[...only('hotline', offer.hasHotline), ...email, ...only('wechat', offer.isInChina)]];
  return [...groups, ['logs' as const], only('internalTest', offer.isTester)].filter(group => group.length);
}
