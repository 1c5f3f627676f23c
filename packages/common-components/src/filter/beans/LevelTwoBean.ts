import { mapValues, withKeys } from './items';
import { JoinedBean } from './JoinedBean';
import { LevelOneBean } from './LevelOneBean';
import type { Bean, BeanProps, Group, GroupChoice, GroupChoices, Keyed, ServerParams } from './types';

const foldOf = (choice?: GroupChoice | null) =>
  choice && 'isFold' in choice ? { isFold: choice.isFold } : undefined;

/** Groups of categories. */
export class LevelTwoBean extends JoinedBean<LevelOneBean> implements Bean {
  readonly data: Keyed<Group>[];
  private readonly given: GroupChoices;

  constructor({ data, active }: BeanProps<readonly Group[], GroupChoices>) {
    super();
    this.data = this.initData(data);
    this.given = active ?? {};
  }

  initData(data?: readonly Group[] | null): Keyed<Group>[] {
    return withKeys(data);
  }

  getDeepActive(key: string): GroupChoice | null {
    return this.given[key] ?? null;
  }

  get handleBean() {
    const beans = this.data.map(({ key, category }) => {
      return [key, new LevelOneBean({ data: category, active: this.getDeepActive(key)?.active })] as const;
    });
    return Object.fromEntries(beans);
  }

  get active(): GroupChoices {
    return mapValues(this.handleBean, ({ active }, key) => ({ ...foldOf(this.getDeepActive(key)), active }));
  }

  get defaultActive(): GroupChoices {
    const beans = this.handleBean;
    const groups = this.data.map(({ key, canFold, isFold }) => {
      return [key, { active: beans[key]!.defaultActive, ...(canFold && { isFold }) }] as const;
    });
    return Object.fromEntries(groups);
  }

  get handledActiveItems() {
    const beans = this.handleBean;
    return Object.entries(this.given).flatMap(([key, choice]) =>
      beans[key] ? [{ key, active: beans[key].handledActiveItems, ...foldOf(choice) }] : [],
    );
  }

  getActiveFromDeepestActive(params: ServerParams): GroupChoices {
    return mapValues(this.handleBean, bean => ({
      isFold: false,
      active: bean.getActiveFromDeepestActive(params),
    }));
  }
}
