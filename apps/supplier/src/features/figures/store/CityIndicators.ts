import dayjs from 'dayjs';
import {
  fetchCities,
  fetchRecentFines,
  fetchSummary,
  type Id,
  type IndicatorGroup,
  type IndicatorItem,
  type StatCity,
  type SurveyQuery,
} from '../api';
import { fulfilmentRows, keepNames, keptNames, rowsOf } from '../indicators';
import { keyOf, type Period, weekOf, yesterday } from '../periods';
import { Requests } from './Requests';

/** The dashboard's city, period and date, and the indicators for them. */
export class CityIndicators {
  readonly requests = new Requests();

  citiesList: StatCity[] = [];
  /** Empty for all cities. */
  selectedCityId: Id | null = '';
  selectedCityName = '全国';
  /** The supplier's account in the chosen city. */
  supplierId: Id | null = '';
  /** The city chosen only for the table of goods, while the dashboard shows all cities. */
  selectedSKUCityId: Id | null = '';
  selectedSKUCityName: string | undefined = undefined;
  supplierSKUId: Id | null = '';

  periodType: Period = 1;
  /** A day, or a month as YYYY-MM. Choosing another period doesn't change it. */
  datekeyStr = yesterday();
  hasChosenDate = false;

  dataIndicators: IndicatorGroup[] = [];
  /** The query that `dataIndicators` answers, as JSON. */
  indicatorsAbout = '';
  bussinesAllIndicators: IndicatorGroup[] = [];
  overviewIndicatorsName: string[] = [];
  fineMoney: Id = 0;

  // These two getters read the clock. MobX would cache them as computed values and return an old day.
  get endDayOfWeek(): string {
    return weekOf(this.datekeyStr)[1];
  }

  protected get surveyQuery(): SurveyQuery {
    return {
      cityId: this.selectedCityId ?? '',
      dateType: this.periodType,
      datekey: keyOf(this.periodType, this.datekeyStr),
      supplierId: this.supplierId || '',
    };
  }

  /** Whether the indicators are for the city and period that the screens show. */
  get hasCurrentIndicators(): boolean {
    return this.indicatorsAbout === JSON.stringify(this.surveyQuery);
  }

  get allIndicators(): IndicatorItem[] {
    return rowsOf(this.dataIndicators);
  }

  get overviewIndicators(): IndicatorItem[] {
    return this.allIndicators.filter(({ title }) => this.overviewIndicatorsName.includes(title));
  }

  get bussinesIndicators(): IndicatorItem[] {
    return fulfilmentRows(this.bussinesAllIndicators);
  }

  setPeriodType(period: Period = 1) {
    this.periodType = period;
    this.fetchSelectedSurvey();
  }

  setDatekeyStr(key: string) {
    this.datekeyStr = key;
    this.hasChosenDate = true;
    this.fetchSelectedSurvey();
  }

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
    // A list that is still being read from storage must not replace this newer one.
    this.requests.drop('names');
    this.overviewIndicatorsName = names;
    keepNames(names);
  }

  async fetchCityList() {
    await this.requests.load('cities', fetchCities(), cities => {
      this.citiesList = cities;
    });
  }

  async fetchSupplierFine() {
    await this.requests.load('fine', fetchRecentFines(), money => {
      if (money !== undefined) this.fineMoney = money;
    });
  }

  /** Loads the indicators of the chosen city, period and date. */
  fetchSelectedSurvey() {
    // Until the user chooses a day it is always yesterday, also after a night in the background.
    if (!this.hasChosenDate) this.datekeyStr = yesterday();
    return this.fetchDataSurvey(this.periodType, keyOf(this.periodType, this.datekeyStr));
  }

  async fetchDataSurvey(dateType: Period, datekey: string) {
    const query = { ...this.surveyQuery, dateType, datekey };
    const show = (groups: IndicatorGroup[], about: string) => {
      this.dataIndicators = groups;
      this.indicatorsAbout = about;
    };
    this.requests.load('names', keptNames(), names => {
      this.overviewIndicatorsName = names;
    });
    await this.requests.load(
      'indicators',
      fetchSummary(query),
      groups => {
        show(groups, JSON.stringify(query));
        // Midnight has passed during the request and moved the end of the current week.
        if (datekey !== keyOf(dateType, this.datekeyStr)) void this.fetchSelectedSurvey();
      },
      // Figures for the same days stay right.
      () => (this.hasCurrentIndicators && this.allIndicators.length > 0) || show([], ''),
    );
  }

  async fetchBussinesDataSurvey() {
    const query = { ...this.surveyQuery, dateType: 3, datekey: dayjs().format('YYYY-MM-DD') };
    const show = (groups: IndicatorGroup[]) => {
      this.bussinesAllIndicators = groups;
    };
    await this.requests.load('business', fetchSummary(query), show, () => show([]));
  }
}
