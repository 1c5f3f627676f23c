import type { Bean, BeanProps, ClickParams, ServerParams } from './types';

interface Record {
  key?: string;
  type?: string;
}

/** A category whose choice is sent as one parameter, named by the category's key. */
export abstract class CategoryBean<Data extends Record, Active> implements Bean<Data, Active> {
  readonly data: Data;
  readonly active: Active;

  constructor({ data, active }: BeanProps<Data, Active>, none: { data: Data; active: Active }) {
    this.data = data ?? none.data;
    this.active = active ?? none.active;
  }

  abstract readonly activeCount: number;
  abstract readonly activeHeaderDesc: string;
  abstract readonly defaultActive: Active;
  abstract readonly deepestActive: ServerParams | null;
  abstract readonly handledActiveItems: unknown;
  abstract getActiveFromDeepestActive(params: ServerParams): Active | null;

  protected get key(): string {
    return this.data.key ?? '';
  }

  get clickParams(): ClickParams {
    return { [this.key]: this.activeHeaderDesc };
  }
}
