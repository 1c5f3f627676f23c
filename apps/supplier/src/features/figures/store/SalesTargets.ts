import dayjs from 'dayjs';
import { wholePercent } from '../../../core/format/decimals';
import {
  fetchClasses,
  fetchMonthTargets,
  fetchSaleTasks,
  fetchTaskTargets,
  fetchYearTargets,
  type Id,
  type SaleTask,
  type TargetSet,
} from '../api';
import { classesToCome, classTitle, withWholeClasses } from '../classes';
import { CityIndicators } from './CityIndicators';
import type { TargetList } from './Requests';
import {
  chartKeys,
  dailyView,
  isShare,
  monthSummary,
  type TargetKind,
  type TargetRow,
  type TargetView,
  yearSummary,
  yearView,
} from './targets';

/** The sales tasks of a class of goods in the chosen city, and the progress of the sales targets. */
export class SalesTargets extends CityIndicators {
  readonly tagSchemaEnum = [
    { value: 9, label: '销售流水' },
    { value: 19, label: '配送商户数' },
  ];
  readonly targetTypes: { value: TargetKind; label: string }[] = [
    { value: 1, label: '年度目标' },
    { value: 2, label: '月度目标' },
    { value: 3, label: '活动' },
  ];
  targetType: TargetKind = 1;
  /** The code of the measure. */
  tagSchema = 9;

  classification = classesToCome;
  taskClassification = classesToCome;
  /** 0 on the first level: no class is chosen. 0 on the second: all classes under the first. */
  salesTargetClass1: Id = 0;
  salesTargetClass2: Id = 0;
  salesTargetTitle = '请选择分类';

  saleTaskList: SaleTask[] = [];
  /** The query that `saleTaskList` answers, as JSON. */
  tasksAbout = '';
  selectedTask: Partial<SaleTask> = {};
  selectedTaskDetail: TargetSet[] = [];

  /** For the targets of a year and of a month. A task has its own days. */
  selectedTaskYear = dayjs().format('YYYY');
  selectedTaskMonth = dayjs().format('MM');
  salesTargetByYear: TargetSet[] = [];
  salesTargetByMonth: TargetSet[] = [];

  // No server sends figures for these yet.
  salesTarget: SaleTask[] = [];
  saleMoney = 0;
  realSaleMoney = 0;
  monthlyTargetClass1 = -1;
  monthlyTargetClass2 = -1;
  monthlyTargetTitle = '全部分类';

  /** True if no classes have ever loaded. After a later failure the old ones stay. */
  get areClassesMissing(): boolean {
    return this.requests.hasFailed('classes') && this.taskClassification[0]?.id === classesToCome[0]!.id;
  }

  get isLineType(): boolean {
    return isShare(this.tagSchema);
  }

  get targetDetail(): TargetView {
    if (this.targetType === 1) return yearView(this.salesTargetByYear, this.tagSchema);
    return dailyView(
      this.targetType === 2 ? this.salesTargetByMonth : this.selectedTaskDetail,
      this.tagSchema,
    );
  }

  get salesTaskChartsKeys(): string[] {
    return chartKeys(this.targetType, this.targetDetail, this.selectedTaskYear);
  }

  get salesTaskProgressList(): TargetRow[] {
    const { dateValue } = this.targetDetail;
    return this.salesTaskChartsKeys.map(date => ({ date, ...dateValue[date] }));
  }

  get salesTargetOverview(): SaleTask[] {
    return this.salesTarget;
  }

  /** Whole percent. */
  get progressRatio(): number {
    return wholePercent(this.realSaleMoney, this.saleMoney);
  }

  get salesTargetMonthOverview() {
    return monthSummary(this.salesTargetByMonth);
  }

  get salesTargetYearOverview() {
    return yearSummary(this.salesTargetByYear);
  }

  /** The text in place of tasks. It says "none" only once a city, and a class if there are any, is chosen. */
  get noTasksWords(): string {
    if (!this.selectedCityId) return '请选择城市后查看活动';
    const mayChoose = !this.hasClass && this.taskClassification.length > 0;
    return mayChoose ? '请先选择分类' : '暂无活动，敬请期待';
  }

  setTagSchema(measure = 9) {
    this.tagSchema = measure;
  }

  setTargetType(kind: TargetKind = 1) {
    this.targetType = kind;
  }

  private get hasClass(): boolean {
    return this.salesTargetClass1 !== 0 || this.salesTargetClass2 !== 0;
  }

  setSalesTargetClass(first: Id = 0, second: Id = 0) {
    this.salesTargetClass1 = first;
    this.salesTargetClass2 = second;
    this.salesTargetTitle = classTitle(this.taskClassification, first, second);
    if (this.selectedCityId && this.hasClass) this.getSalesTask();
    else this.clearTargets();
  }

  setTaskDate(year?: string, month?: string, reloads = false) {
    if (month) this.selectedTaskMonth = month;
    if (year) this.selectedTaskYear = year;
    // Without a class there is nothing to reload, and the tasks of all classes stay.
    if (reloads && this.hasClass) this.setSalesTargetClass(this.salesTargetClass1, this.salesTargetClass2);
  }

  setSelectedTask(activityId?: Id) {
    // One task's figures must never show under another task's name.
    if (activityId !== this.selectedTask.activityId) this.clearTaskTargets();
    this.selectedTask = this.saleTaskList.find(task => task.activityId === activityId) ?? {};
    this.fetchSalesTargetsList(this.selectedTask);
  }

  async fetchClassification() {
    await this.requests.load('classes', fetchClasses(), classes => {
      this.taskClassification = withWholeClasses(classes);
      this.classification = this.taskClassification;
    });
  }

  /** Loads the tasks and chooses the first one, which loads its targets. */
  async getSalesTask() {
    if (!this.selectedCityId) return this.clearTargets();
    const query = {
      class1Id: this.salesTargetClass1,
      class2Id: this.salesTargetClass2,
      supplierId: this.supplierId,
      cityId: this.selectedCityId,
    };
    // The tasks of another city or class disappear at once, before the new ones have loaded.
    const about = JSON.stringify(query);
    if (about !== this.tasksAbout) this.saleTaskList = [];
    this.tasksAbout = about;
    this.selectedTask = {};
    this.clearTaskTargets();
    await this.requests.load('tasks', fetchSaleTasks(query), tasks => {
      this.saleTaskList = tasks;
      // A task that the user has opened meanwhile stays chosen.
      const opened = tasks.find(({ activityId }) => activityId === this.selectedTask.activityId);
      this.setSelectedTask((opened ?? tasks[0])?.activityId);
    });
  }

  async fetchSalesTargetsList(task?: Partial<SaleTask>) {
    if (!task?.activityId) return;
    const today = dayjs();
    const query = this.targetQuery(today.format('YYYY'), today.format('MM'));
    await this.loadTargets('selectedTaskDetail', fetchTaskTargets({ ...query, activity: task.activityId }));
  }

  async fetchYearSalesTargetsList() {
    if (!this.selectedCityId) return this.clearTargets();
    const query = this.targetQuery(this.selectedTaskYear, this.selectedTaskMonth);
    await this.loadTargets('salesTargetByYear', fetchYearTargets(query));
  }

  async fetchMonthSalesTargetsList() {
    if (!this.selectedCityId) return this.clearTargets();
    const query = this.targetQuery(this.selectedTaskYear, this.selectedTaskMonth);
    await this.loadTargets('salesTargetByMonth', fetchMonthTargets(query));
  }

  private targetQuery(year: string, month: string) {
    return {
      class1Id: this.salesTargetClass1,
      class2Ids: String(this.salesTargetClass2),
      year,
      month: year + month,
      targetTypes: this.tagSchemaEnum.map(({ value }) => value).join(),
    };
  }

  private loadTargets(list: TargetList, request: Promise<TargetSet[]>) {
    const show = (sets: TargetSet[]) => {
      this[list] = sets;
    };
    return this.requests.load(list, request, show, () => show([]));
  }

  private clearTaskTargets() {
    this.requests.drop('selectedTaskDetail');
    this.selectedTaskDetail = [];
  }

  private clearTargets() {
    this.requests.drop('tasks', 'salesTargetByYear', 'salesTargetByMonth');
    this.saleTaskList = [];
    this.selectedTask = {};
    this.salesTargetByYear = [];
    this.salesTargetByMonth = [];
    this.clearTaskTargets();
  }
}
