/*
 * Keeps the choices and figures of the dashboard in one MobX object that its screens read and
 * change. Setters change a choice, and some of them also start the requests that follow from it; a
 * change of city loads nothing until a screen asks. Answers pass through `requests` and are
 * written by `put`, while the lists and sums shown are getters over the fields. Figures that no
 * longer fit the choice are either cleared or recognised by the query they were loaded for.
 */
import { Modal } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { makeAutoObservable } from 'mobx';
import { reasonOf } from '../../core/server/refusals';
import { whenSupplierChanges } from '../../core/session/whenSupplierChanges';
import {
  fetchCities,
  fetchClasses,
  fetchMonthTargets,
  fetchRecentFines,
  fetchSaleTasks,
  fetchSummary,
  fetchTaskTargets,
  fetchYearTargets,
  type Id,
  type IndicatorGroup,
  type IndicatorItem,
  type SalesClass,
  type SaleTask,
  type StatCity,
  type SurveyQuery,
  type TargetSet,
} from './api';
import { classTitle, withWholeClasses } from './classes';
import { fulfilmentRows, keepNames, keptNames, rowsOf } from './indicators';
import { keyOf, type Period, weekOf, yesterday } from './periods';
import { Requests } from './Requests';
import {
  periodAtStart,
  type StarLensState,
  supplierAtStart,
  tagSchemaEnum,
  targetTypes,
} from './starLensState';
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

/**
 * Each of these names is both a kind of request and the field that takes its answer; loadTargets
 * relies on that.
 */
type TargetList = 'selectedTaskDetail' | 'salesTargetByYear' | 'salesTargetByMonth';
type Kind = 'indicators' | 'business' | 'names' | 'cities' | 'classes' | 'fine' | 'tasks' | TargetList;

/**
 * Merged with the class below, it gives the class the types of all state fields without declaring
 * them twice.
 */
export interface StarLensStore extends StarLensState {}

/**
 * What the dashboard 蓝镜数据 and the screens below it look at: city, period, class and target, and the figures of
 * just these. Of each kind of request only the newest counts.
 */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor gives every field its value
export class StarLensStore {
  readonly tagSchemaEnum = tagSchemaEnum;
  readonly targetTypes = targetTypes;
  readonly requests = new Requests<Kind>();

  constructor() {
    // Must come before makeAutoObservable, which makes only the properties that exist by then
    // observable. A field first assigned later would not redraw the screens.
    Object.assign(this, periodAtStart(), supplierAtStart());
    // The last day of a week depends on the clock too: what asks for it is never remembered.
    const plain = { requests: false, endDayOfWeek: false, surveyQuery: false } as const;
    // autoBind lets screens pass methods such as setSalesTargetClass as bare handlers.
    makeAutoObservable<this, 'surveyQuery'>(this, plain, { autoBind: true });
    // The requests are dropped before the reset, so a late answer for the former supplier can't
    // fill the fields again. The period stays as chosen.
    whenSupplierChanges(() => {
      this.requests.dropAll();
      this.put(supplierAtStart());
    });
  }

  get endDayOfWeek(): string {
    return weekOf(this.datekeyStr)[1];
  }

  /**
   * The order of the keys matters: hasCurrentIndicators compares this object's JSON text with that
   * of the query last answered.
   */
  private get surveyQuery(): SurveyQuery {
    return {
      cityId: this.selectedCityId ?? '',
      dateType: this.periodType,
      datekey: keyOf(this.periodType, this.datekeyStr),
      supplierId: this.supplierId || '',
    };
  }

  /** Whether the indicators are those of the city and period that the screens name. */
  get hasCurrentIndicators(): boolean {
    return this.indicatorsAbout === JSON.stringify(this.surveyQuery);
  }

  get isLoadingIndicators(): boolean {
    return this.requests.isRunning('indicators') || this.requests.isRunning('business');
  }

  get allIndicators(): IndicatorItem[] {
    return rowsOf(this.dataIndicators);
  }

  /**
   * Keeps the order of allIndicators. Chosen names that the current period lacks are passed over,
   * and a title that occurs twice shows twice.
   */
  get overviewIndicators(): IndicatorItem[] {
    return this.allIndicators.filter(({ title }) => this.overviewIndicatorsName.includes(title));
  }

  get bussinesIndicators(): IndicatorItem[] {
    return fulfilmentRows(this.bussinesAllIndicators);
  }

  get isLineType(): boolean {
    return isShare(this.tagSchema);
  }

  /**
   * Type 1 shows the year and type 2 the month; any other type shows the selected task.
   */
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

  /**
   * A date without figures still gets a row, with the date alone, because spreading undefined adds
   * nothing.
   */
  get salesTaskProgressList(): TargetRow[] {
    const { dateValue } = this.targetDetail;
    return this.salesTaskChartsKeys.map(date => ({ date, ...dateValue[date] }));
  }

  get salesTargetOverview(): SaleTask[] {
    return this.salesTarget;
  }

  /** Whole percent. */
  get progressRatio(): number {
    // Without a target the ratio is 0 instead of a division by zero. The fraction is cut, not
    // rounded: 50 of 80 gives 62.5 and so 62.
    return this.saleMoney ? Math.trunc((this.realSaleMoney / this.saleMoney) * 100) || 0 : 0;
  }

  get salesTargetMonthOverview() {
    return monthSummary(this.salesTargetByMonth);
  }

  get salesTargetYearOverview() {
    return yearSummary(this.salesTargetByYear);
  }

  setPeriodType(period: Period = 1) {
    this.periodType = period;
    this.fetchSelectedSurvey();
  }

  setDatekeyStr(key: string) {
    this.datekeyStr = key;
    // Must be set before the fetch, which would otherwise put yesterday back in place of the
    // chosen key.
    this.hasChosenDate = true;
    this.fetchSelectedSurvey();
  }

  /**
   * Without a city it stands for all of them. Nothing is loaded here: the caller reloads what it
   * shows.
   */
  setSelectedCity(city?: Partial<StatCity>) {
    this.selectedCityId = city?.cityId ?? null;
    this.selectedCityName = city?.cityName ?? '全部';
    this.supplierId = city?.supplierId ?? null;
  }

  setSelectedSKUCity(city?: Partial<StatCity>) {
    this.selectedSKUCityId = city?.cityId ?? null;
    this.selectedSKUCityName = city?.cityName ?? '全部';
    this.supplierSKUId = city?.supplierId ?? null;
  }

  setOverviewIndicatorsName(names: string[] = []) {
    // A list that is still being read is older than this one.
    this.requests.drop('names');
    this.overviewIndicatorsName = names;
    keepNames(names);
  }

  setTagSchema(measure = 9) {
    this.tagSchema = measure;
  }

  setTargetType(kind: TargetKind = 1) {
    this.targetType = kind;
  }

  setSalesTargetClass(first: Id = 0, second: Id = 0) {
    this.salesTargetClass1 = first;
    this.salesTargetClass2 = second;
    this.salesTargetTitle = classTitle(this.taskClassification, first, second);
    // Tasks need a city and at least one class other than 0: classes (3, 0) load them, (0, 0)
    // clears them.
    if (this.selectedCityId && (first !== 0 || second !== 0)) this.getSalesTask();
    else this.clearTargets();
  }

  /**
   * A part left out keeps its value. With `reloads` the same class is set again, which loads or
   * clears the tasks.
   */
  setTaskDate(year?: string, month?: string, reloads = false) {
    if (month) this.selectedTaskMonth = month;
    if (year) this.selectedTaskYear = year;
    if (reloads) this.setSalesTargetClass(this.salesTargetClass1, this.salesTargetClass2);
  }

  setSelectedTask(activityId: Id) {
    // The figures of one task never stand under the name of another.
    if (activityId !== this.selectedTask.activityId) this.clearTaskTargets();
    // An unknown id leaves an empty task, for which fetchSalesTargetsList asks nothing.
    this.selectedTask = this.saleTaskList.find(task => task.activityId === activityId) ?? {};
    this.fetchSalesTargetsList(this.selectedTask);
  }

  /** Chooses the first task and, by that, loads its targets. */
  async getSalesTask() {
    if (!this.selectedCityId) return this.clearTargets();
    const query = {
      class1Id: this.salesTargetClass1,
      class2Id: this.salesTargetClass2,
      supplierId: this.supplierId,
      cityId: this.selectedCityId,
    };
    // The tasks of another city or class don't wait for their successors.
    const about = JSON.stringify(query);
    // For an unchanged query the old list stays until the answer comes. The selected task and its
    // figures are cleared either way.
    if (about !== this.tasksAbout) this.saleTaskList = [];
    this.tasksAbout = about;
    this.selectedTask = {};
    this.clearTaskTargets();
    await this.requests.load('tasks', fetchSaleTasks(query), saleTaskList => {
      // The list goes in first, because setSelectedTask looks the id up in it.
      this.put({ saleTaskList });
      const [first] = saleTaskList;
      if (first) this.setSelectedTask(first.activityId);
    });
  }

  async fetchSalesTargetsList(task?: Partial<SaleTask>) {
    if (!task?.activityId) return;
    const query = { ...this.targetQuery, activity: task.activityId };
    await this.loadTargets('selectedTaskDetail', fetchTaskTargets(query));
  }

  async fetchYearSalesTargetsList() {
    if (!this.selectedCityId) return this.clearTargets();
    await this.loadTargets('salesTargetByYear', fetchYearTargets(this.targetQuery));
  }

  async fetchMonthSalesTargetsList() {
    if (!this.selectedCityId) return this.clearTargets();
    await this.loadTargets('salesTargetByMonth', fetchMonthTargets(this.targetQuery));
  }

  async fetchCityList() {
    await this.requests.load('cities', fetchCities(), citiesList => this.put({ citiesList }));
  }

  async fetchClassification() {
    // Both fields get the same list.
    const apply = (classes: SalesClass[]) => {
      const taskClassification = withWholeClasses(classes);
      this.put({ taskClassification, classification: taskClassification });
    };
    await this.requests.load('classes', fetchClasses(), apply, failure =>
      Modal.alert('获取经营分类失败', reasonOf(failure) ?? ''),
    );
  }

  async fetchSupplierFine() {
    // An answer without an amount leaves the former one in place.
    const apply = (fineMoney?: Id) => fineMoney !== undefined && this.put({ fineMoney });
    await this.requests.load('fine', fetchRecentFines(), apply);
  }

  async fetchDataSurvey(dateType: Period, datekey: string) {
    // Overwriting the two keys keeps their places, so this query's JSON text equals that of
    // surveyQuery whenever the values agree.
    const query = { ...this.surveyQuery, dateType, datekey };
    // The kept names are read alongside and not awaited; the returned promise covers only the
    // indicators.
    this.requests.load('names', keptNames(), overviewIndicatorsName => this.put({ overviewIndicatorsName }));
    // The figures and the query they answer are written together, so new figures never stand under
    // an old mark. A failure empties both, and hasCurrentIndicators turns false.
    await this.requests.load(
      'indicators',
      fetchSummary(query),
      dataIndicators => this.put({ dataIndicators, indicatorsAbout: JSON.stringify(query) }),
      () => this.put({ dataIndicators: [], indicatorsAbout: '' }),
    );
  }

  /**
   * Asks for type 3 with today's date whatever period the screens show; only the city and supplier
   * come from the choice. A failure leaves an empty list.
   */
  async fetchBussinesDataSurvey() {
    const query = { ...this.surveyQuery, dateType: 3, datekey: dayjs().format('YYYY-MM-DD') };
    const apply = (bussinesAllIndicators: IndicatorGroup[]) => this.put({ bussinesAllIndicators });
    await this.requests.load('business', fetchSummary(query), apply, () => apply([]));
  }

  /** The indicators of the city, period and date in force. */
  fetchSelectedSurvey() {
    // Until the user has chosen another day it is yesterday's, also after a night in the background.
    if (!this.hasChosenDate) this.datekeyStr = yesterday();
    return this.fetchDataSurvey(this.periodType, keyOf(this.periodType, this.datekeyStr));
  }

  /**
   * The month is joined as text, so it needs its leading zero: '2031' and '04' give '203104'.
   */
  private get targetQuery() {
    return {
      class1Id: this.salesTargetClass1,
      class2Ids: String(this.salesTargetClass2),
      year: this.selectedTaskYear,
      month: this.selectedTaskYear + this.selectedTaskMonth,
      targetTypes: this.tagSchemaEnum.map(({ value }) => value).join(),
    };
  }

  /**
   * Dropping the request keeps an answer still on its way from filling the list again.
   */
  private clearTaskTargets() {
    this.requests.drop('selectedTaskDetail');
    this.selectedTaskDetail = [];
  }

  private clearTargets() {
    this.requests.drop('tasks', 'salesTargetByYear', 'salesTargetByMonth');
    this.put({ saleTaskList: [], selectedTask: {}, salesTargetByYear: [], salesTargetByMonth: [] });
    this.clearTaskTargets();
  }

  /**
   * A failure empties the list, so the targets of an earlier query don't stay.
   */
  private loadTargets(list: TargetList, request: Promise<TargetSet[]>) {
    const apply = (sets: TargetSet[]) => this.put({ [list]: sets });
    return this.requests.load(list, request, apply, () => apply([]));
  }

  /**
   * Runs as one MobX action, so observers see all the given fields change together, also when an
   * answer arrives later.
   */
  private put(fields: Partial<StarLensStore>) {
    Object.assign(this, fields);
  }
}

/**
 * Adds the store's name and type to those that useStore knows.
 */
declare module '../../core/session/useStore' {
  interface Stores {
    starLens: StarLensStore;
  }
}
