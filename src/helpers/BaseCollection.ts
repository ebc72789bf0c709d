import { isDefined } from './values';

/** Wraps each record of a response in a model class. */
export class BaseCollection<Item, Model> {
  readonly models: Model[];

  constructor(
    Model: new (item: Item, index: number) => Model,
    items?: readonly (Item | null | undefined)[] | null,
  ) {
    this.models = (items ?? []).filter(isDefined).map((item, index) => new Model(item, index));
  }

  get first() {
    return this.models[0];
  }

  get all() {
    return this.models;
  }

  get size() {
    return this.models.length;
  }

  get copy() {
    return [...this.models];
  }

  map<Result>(change: (model: Model, index: number) => Result) {
    return this.models.map(change);
  }

  findBy<Key extends keyof Model>(key: Key, value: Model[Key]) {
    return this.models.find((model) => model[key] === value);
  }

  findAllBy<Key extends keyof Model>(key: Key, value: Model[Key]) {
    return this.models.filter((model) => model[key] === value);
  }

  toSorted(compare?: (one: Model, other: Model) => number) {
    return this.copy.sort(compare);
  }
}

/** A collection to which models can be added. */
export class MutableBaseCollection<Item, Model> extends BaseCollection<Item, Model> {
  add(model: Model) {
    this.models.push(model);
  }
}
