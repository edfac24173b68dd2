import { useEffect, useState } from 'react';

/** Stands in a route for what the page is given. */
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
    /** Nothing for a page that the phone app has opened by itself. */
    useGiven(ticket: Ticket | undefined): Value | undefined {
      const [value] = useState(() => (ticket === undefined ? undefined : given.get(ticket)));
      useEffect(() => {
        if (ticket !== undefined) given.delete(ticket);
      }, [ticket, given]);
      return value;
    },
  };
}
