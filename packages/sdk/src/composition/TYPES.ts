import { bindings } from './container';

/** What the message center binds in a container of its own. */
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

/** The keys of the containers. Each is its own name, so containers that bind the same name mean the same key. */
export const TYPES = Object.fromEntries(
  [...Object.keys(bindings), ...messageCenterKeys].map(name => [name, name]),
) as { readonly [Key in Name]: Key };
