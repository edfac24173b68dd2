import { BehaviorSubject, type Observable } from 'rxjs';

/** An observable value that each load replaces whole. An answer that a newer load has overtaken is dropped. */
export class LoadedValue<Value> {
  readonly observable: Observable<Value>;
  private readonly subject: BehaviorSubject<Value>;
  private begun = 0;
  private published = 0;

  constructor(initial: Value) {
    this.subject = new BehaviorSubject(initial);
    this.observable = this.subject.asObservable();
  }

  get value(): Value {
    return this.subject.value;
  }

  /** Begins a load. What it returns publishes the load's answer. */
  begin(): (value: Value) => void {
    this.begun += 1;
    const load = this.begun;
    return value => {
      if (load < this.published) return;
      this.published = load;
      this.subject.next(value);
    };
  }
}
