import dayjs from 'dayjs';
import type { Id, IndicatorGroup, SaleTask, StatCity, TargetSet } from './api';
import { classesToCome } from './classes';
import { type Period, yesterday } from './periods';
import type { TargetKind } from './targets';

/** What outlives a change of supplier. */
export const periodAtStart = () => ({
  periodType: 1 as Period,
  /** A day, or a month as YYYY-MM. Another period leaves it as it is. */
  datekeyStr: yesterday(),
  hasChosenDate: false,
});

/** What belongs to one supplier. */
export const supplierAtStart = () => ({
  citiesList: [] as StatCity[],
  /** Nothing stands for all cities. */
  selectedCityId: '' as Id | null,
  selectedCityName: '全国',
  /** The supplier's account in the chosen city. */
  supplierId: '' as Id | null,
  /** The city of the goods' table alone, while all cities show. */
  selectedSKUCityId: '' as Id | null,
  selectedSKUCityName: undefined as string | undefined,
  supplierSKUId: '' as Id | null,

  dataIndicators: [] as IndicatorGroup[],
  /** What these are the figures of. */
  indicatorsAbout: '',
  bussinesAllIndicators: [] as IndicatorGroup[],
  overviewIndicatorsName: [] as string[],
  fineMoney: 0 as Id,

  classification: classesToCome,
  taskClassification: classesToCome,
  /** 0: none chosen, and on the second level all of the first. */
  salesTargetClass1: 0 as Id,
  salesTargetClass2: 0 as Id,
  salesTargetTitle: '请选择分类',
  saleTaskList: [] as SaleTask[],
  /** Of which city and class. */
  tasksAbout: '',
  selectedTask: {} as Partial<SaleTask>,
  selectedTaskDetail: [] as TargetSet[],
  salesTargetByYear: [] as TargetSet[],
  salesTargetByMonth: [] as TargetSet[],
  selectedTaskYear: dayjs().format('YYYY'),
  selectedTaskMonth: dayjs().format('MM'),
  targetType: 1 as TargetKind,
  /** The code of the measure. */
  tagSchema: 9,

  // No figures for these come from any server yet.
  salesTarget: [] as SaleTask[],
  saleMoney: 0,
  realSaleMoney: 0,
  monthlyTargetClass1: -1,
  monthlyTargetClass2: -1,
  monthlyTargetTitle: '全部分类',
});

export type StarLensState = ReturnType<typeof periodAtStart> & ReturnType<typeof supplierAtStart>;

export const tagSchemaEnum = [
  { value: 9, label: '销售流水' },
  { value: 19, label: '配送商户数' },
];

export const targetTypes: { value: TargetKind; label: string }[] = [
  { value: 1, label: '年度目标' },
  { value: 2, label: '月度目标' },
  { value: 3, label: '活动' },
];
