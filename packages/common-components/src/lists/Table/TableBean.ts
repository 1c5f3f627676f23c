export interface TableBeanOptions<Cell> {
  data: readonly (readonly Cell[])[];
  /** How many columns stay in place. */
  leftColumnNum?: number;
  /** The rows that can be sorted, the last one included. */
  sortStartRowIndex?: number;
  sortEndRowIndex?: number;
}

type Rows<Cell> = readonly (readonly Cell[])[];

/** The rows of a table, split into fixed and scrolling columns. The caller's rows keep their order. */
export class TableBean<Cell> {
  readonly rows: Cell[][];
  readonly leftColumnNum: number;
  readonly sortStartRowIndex: number;
  readonly sortEndRowIndex: number;

  constructor(options: TableBeanOptions<Cell>) {
    const { data, leftColumnNum = 1, sortStartRowIndex = 1, sortEndRowIndex = data.length } = options;
    this.rows = this.deepCloneArray(data);
    this.leftColumnNum = leftColumnNum;
    this.sortStartRowIndex = sortStartRowIndex;
    this.sortEndRowIndex = sortEndRowIndex;
  }

  sort(compare: (a: Cell[], b: Cell[]) => number): void {
    const { rows, sortStartRowIndex: start, sortEndRowIndex: end } = this;
    if (end < start) return;
    const sorted = rows.slice(start, end + 1).sort(compare);
    rows.splice(start, sorted.length, ...sorted);
  }

  /** New rows of the same cells. */
  deepCloneArray(rows: Rows<Cell> = []): Cell[][] {
    return rows.map(row => [...(row ?? [])]);
  }

  /** The table by columns, as many as the first row has. Shorter rows are filled with empty cells. */
  transposeArray(rows: Rows<Cell> = []): (Cell | undefined)[][] {
    return (rows[0] ?? []).map((_cell, column) => rows.map(row => row[column]));
  }

  get rightAll(): Cell[][] {
    return this.rows.map(row => row.slice(this.leftColumnNum));
  }

  get transposedRightAll() {
    return this.transposeArray(this.rightAll);
  }

  get columnTitle(): Cell[][] {
    return this.rows.map(row => Array.from({ length: this.leftColumnNum }, (_cell, column) => row[column]!));
  }

  get transposedColumnTitle() {
    return this.transposeArray(this.columnTitle);
  }
}
