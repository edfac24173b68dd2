import { useEffect, useState } from 'react';

/** Stands in a page's parameters for the thing that the page gets from `useGiven`. */
export type Ticket = number;

/**
 * Gives pages what a route can't carry or mustn't show, such as functions and proofs. Each thing is for one page, and
 * is forgotten with it.
 */
export function handover<Value>() {
  const given = new Map<Ticket, Value>();
  let lastTicket: Ticket = 0;
  return {
    give(value: Value): Ticket {
      lastTicket += 1;
      given.set(lastTicket, value);
      return lastTicket;
    },
    /** Undefined when the phone app has opened the page, which then has no ticket. */
    useGiven(ticket: Ticket | undefined): Value | undefined {
      const [value] = useState(() => (ticket === undefined ? undefined : given.get(ticket)));
      useEffect(() => {
        if (ticket !== undefined) given.delete(ticket);
      }, [ticket, given]);
      return value;
    },
  };
}
