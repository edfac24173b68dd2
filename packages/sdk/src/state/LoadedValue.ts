import { BehaviorSubject, type Observable } from 'rxjs';
import { loadOrder } from './loadOrder';

/** An observable value that each load replaces whole. An answer that a newer load has overtaken is dropped. */
export class LoadedValue<Value> {
  readonly observable: Observable<Value>;
  private readonly subject: BehaviorSubject<Value>;
  private readonly beginLoad = loadOrder();

  constructor(initial: Value) {
    this.subject = new BehaviorSubject(initial);
    this.observable = this.subject.asObservable();
  }

  get value(): Value {
    return this.subject.value;
  }

  /** Begins a load. What it returns publishes the load's answer. */
  begin(): (value: Value) => void {
    const isNewest = this.beginLoad();
    return value => {
      if (isNewest()) this.subject.next(value);
    };
  }
}
