import { logUtils } from '../../common/logUtils';
import type { Bean, BeanProps, ClickParams, ServerParams } from './types';

/** The base of the filters. A format that a filter type doesn't support is logged and left empty. */
export abstract class AbsFilterBean<Data, Active> implements Bean<Data, Active> {
  readonly data: Data;
  readonly active: Active;
  private readonly logName: string;

  constructor(props: BeanProps<Data, Active>, name: string) {
    this.logName = `Filter-${name}`;
    const { data, active } = this.getInitializeData(props);
    this.data = data;
    this.active = active;
  }

  /** Runs inside the constructor, when the fields of `this` are not set yet. */
  protected abstract getInitializeData(props: BeanProps<Data, Active>): { data: Data; active: Active };
  abstract readonly activeCount: number;
  abstract readonly activeHeaderDesc: string;
  abstract readonly defaultActive: Active;
  abstract readonly deepestActive: ServerParams | null;

  getActiveFromDeepestActive(_params: ServerParams): Active | null {
    logUtils.formatLog(this.logName, 'getActiveFromDeepestActive未实现，默认返回空');
    return null;
  }

  get handledActiveItems(): unknown {
    logUtils.formatLog(this.logName, 'handledActiveItems已弃用，默认返回空');
    return null;
  }

  get clickParams(): ClickParams | null {
    logUtils.formatLog(this.logName, '请实现clickParams方法');
    return null;
  }
}
