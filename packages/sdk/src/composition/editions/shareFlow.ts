import type { Edition } from '../../cloud/Edition';
import { full } from './full';

/** The edition of the message center's share store and share messages. */
export const shareFlow: Edition = { ...full };
