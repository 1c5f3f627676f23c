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

/** The city, period and date that the dashboard looks at, and the indicators of just these. */
export class CityIndicators {
  readonly requests = new Requests();

  citiesList: StatCity[] = [];
  /** Nothing stands for all cities. */
  selectedCityId: Id | null = '';
  selectedCityName = '全国';
  /** The supplier's account in the chosen city. */
  supplierId: Id | null = '';
  /** The city of the goods' table alone, while all cities show. */
  selectedSKUCityId: Id | null = '';
  selectedSKUCityName: string | undefined = undefined;
  supplierSKUId: Id | null = '';

  periodType: Period = 1;
  /** A day, or a month as YYYY-MM. Another period leaves it as it is. */
  datekeyStr = yesterday();
  hasChosenDate = false;

  dataIndicators: IndicatorGroup[] = [];
  /** What these are the figures of. */
  indicatorsAbout = '';
  bussinesAllIndicators: IndicatorGroup[] = [];
  overviewIndicatorsName: string[] = [];
  fineMoney: Id = 0;

  // These two read the clock, since a running week ends yesterday: as computed values they would remember the day before.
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

  /** Whether the indicators are those of the city and period that the screens name. */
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
    // A list that is still being read is older than this one.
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

  /** The indicators of the city, period and date in force. */
  fetchSelectedSurvey() {
    // Until the user has chosen another day it is yesterday's, also after a night in the background.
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
        // The night has moved the end of the running week while they were on their way.
        if (datekey !== keyOf(dateType, this.datekeyStr)) void this.fetchSelectedSurvey();
      },
      () => show([], ''),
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
