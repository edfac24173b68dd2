import { BehaviorSubject, type Observable } from 'rxjs';
import { quick } from '../limits/limits';
import { isFresh } from '../storage/isFresh';
import { dropLoads, loadOrder } from './loadOrder';

/** Sends a request and returns its answer, or undefined when the answer is no longer of use. */
type Asker = <Answer>(ask: () => Promise<Answer>) => Promise<Answer | undefined>;

/**
 * An observable value that is replaced by each load. When loads overlap, an answer that a newer one has overtaken is
 * dropped.
 */
export class LoadedValue<Value> {
  readonly observable: Observable<Value>;
  private readonly subject: BehaviorSubject<Value>;
  private readonly beginLoad = loadOrder();
  /** When the last load began, or 0 if it has ended. */
  private begunAt = 0;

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

  /** Whether an answer is on its way, so that there is no need to load again. */
  get isAwaited(): boolean {
    return isFresh(this.begunAt, quick.within);
  }

  /** Loads the value. It stays as it is when `ask` finds nothing or fails; in the latter case this fails too. */
  async load<Found extends Value>(ask: () => Promise<Found | undefined>): Promise<Found | undefined> {
    const takeOver = this.beginLoad();
    this.begunAt = Date.now();
    try {
      const found = await this.through(ask);
      if (found !== undefined && takeOver()) this.subject.next(found);
      return found;
    } finally {
      this.begunAt = 0;
    }
  }

  /** Sets a value that is known without loading. Answers to loads under way are dropped. */
  set(value: Value): void {
    dropLoads(this.beginLoad);
    this.subject.next(value);
  }

  /** Returns to the initial value. Answers to loads under way still count. */
  reset(): void {
    this.begunAt = 0;
    this.subject.next(this.initial);
  }
}
