import { BehaviorSubject, type Observable } from 'rxjs';
import { quick } from '../limits/limits';
import { dropLoads, loadOrder } from './loadOrder';

/** Asks, and answers nothing where the answer is of no use any more. */
type Asker = <Answer>(ask: () => Promise<Answer>) => Promise<Answer | undefined>;

/** An observable value that each load replaces whole. An answer that a newer load has overtaken is dropped. */
export class LoadedValue<Value> {
  readonly observable: Observable<Value>;
  private readonly subject: BehaviorSubject<Value>;
  private readonly beginLoad = loadOrder();
  /** Until when the last question may still be answered. */
  private awaitedUntil = 0;

  constructor(
    private readonly initial: Value,
    private readonly through: Asker = ask => ask(),
  ) {
    this.subject = new BehaviorSubject(initial);
    this.observable = this.subject.asObservable();
  }

  get value(): Value {
    return this.subject.value;
  }

  /** Neither known nor on its way. */
  get isMissing(): boolean {
    return this.value === this.initial && Date.now() >= this.awaitedUntil;
  }

  /** The value stays when `ask` finds nothing, or fails: so does this then. */
  async load<Found extends Value>(ask: () => Promise<Found | undefined>): Promise<Found | undefined> {
    const isNewest = this.beginLoad();
    this.awaitedUntil = Date.now() + quick.within;
    try {
      const found = await this.through(ask);
      if (found !== undefined && isNewest()) this.subject.next(found);
      return found;
    } finally {
      this.awaitedUntil = 0;
    }
  }

  /** What is known without asking. It holds over all that is being loaded. */
  set(value: Value): void {
    dropLoads(this.beginLoad);
    this.subject.next(value);
  }

  /** As if nothing had ever been loaded. What is being loaded still counts. */
  reset(): void {
    this.awaitedUntil = 0;
    this.subject.next(this.initial);
  }
}
