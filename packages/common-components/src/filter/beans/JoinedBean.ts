import { flatObj } from '../../common/commonUtils';
import { joinTexts, mapValues } from './items';
import type { Bean, ClickParams, ServerParams } from './types';

type Beans<Member extends Bean = Bean> = { [key: string]: Member };

/** The server parameters of all Beans. If two Beans use the same parameter, the later one wins. */
export const joinDeepest = (beans: Beans) =>
  flatObj(mapValues(beans, bean => bean.deepestActive ?? {})) as ServerParams;

/** Several Beans as one. */
export abstract class JoinedBean<Member extends Bean> {
  /** Created again at each access. */
  abstract readonly handleBean: Beans<Member>;

  get activeCount(): number {
    return Object.values(this.handleBean).reduce((count, bean) => count + bean.activeCount, 0);
  }

  get activeHeaderDesc(): string {
    return joinTexts(
      Object.values(this.handleBean).map(bean => bean.activeHeaderDesc),
      '/',
    );
  }

  get deepestActive(): ServerParams {
    return joinDeepest(this.handleBean);
  }

  get clickParams(): ClickParams {
    return flatObj(mapValues(this.handleBean, bean => bean.clickParams ?? {})) as ClickParams;
  }
}
