import type { Edition } from '../../cloud/Edition';
import { full } from './full';

/**
 * The edition of the message center's share store and share messages. A copy, since each edition has services of its
 * own: those of `full` would share their state.
 */
export const shareFlow: Edition = { ...full };
