import { bindings } from './container';

/** Bound in the message center's own container. */
const messageCenterKeys = [
  'MessageRepository',
  'ReadTimestampRepository',
  'MessageListStorage',
  'DevicesRepository',
  'MessageStateUseCase',
  'MessagesUseCase',
  'IotInboxApiCache',
  'IotInboxApi',
  'UserPromotionApi',
] as const;

type Name = keyof typeof bindings | (typeof messageCenterKeys)[number];

/** The keys of all containers. A key is its own name, so the same name means the same thing in each. */
export const TYPES = Object.fromEntries(
  [...Object.keys(bindings), ...messageCenterKeys].map(name => [name, name]),
) as { readonly [Key in Name]: Key };
