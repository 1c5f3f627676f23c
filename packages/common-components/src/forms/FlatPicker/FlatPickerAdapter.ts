import type { PickerItem, PickerValue } from '@zvrn/sumac/newer';
import { entriesOf } from '../../common/commonUtils';
import { logUtils } from '../../common/logUtils';

export type CascadeValue = PickerValue;

/** An entry of the tree. Without children, it is a leaf. The wheels of `Picker` take it too. */
export interface CascadeEntry extends PickerItem {
  children?: CascadeEntry[] | null;
  /** Its children must be requested first. */
  needQuery?: boolean;
}

interface Options {
  data?: CascadeEntry[];
  /** The chosen path, from the top. */
  value?: readonly CascadeValue[];
  /** The label of the next level's tab, or the titles of all levels. */
  defaultTabLabel?: string | readonly string[];
}

const entryOf = (level: readonly CascadeEntry[] | null | undefined, value?: CascadeValue) =>
  level?.find(entry => entry.value === value);

/** The tree itself. Only parts that are frozen or contain null are copied. */
export function writableTree(level: CascadeEntry[]): CascadeEntry[] {
  const entries = entriesOf(level).map(entry => {
    const children = entry.children && writableTree(entry.children);
    return Object.isExtensible(entry) && children === entry.children ? entry : { ...entry, children };
  });
  const isWhole = entries.length === level.length && entries.every((entry, index) => entry === level[index]);
  return isWhole ? level : entries;
}

/** A tree and the path chosen in it. Every change returns a new adapter. */
export class FlatPickerAdapter {
  readonly data: CascadeEntry[];
  readonly value: readonly CascadeValue[];
  readonly defaultTabLabel: string | readonly string[];

  constructor({ data = [], value = [], defaultTabLabel = '请选择' }: Options) {
    this.data = writableTree(data);
    this.value = value;
    this.defaultTabLabel = defaultTabLabel;
  }

  /** One list for each level that can be shown. The list of a level that isn't loaded yet is empty. */
  get itemsForRender(): CascadeEntry[][] {
    const lists = [this.data];
    let level = this.data;
    for (const value of this.value) {
      const entry = entryOf(level, value);
      if (entry?.children) {
        level = entry.children;
        lists.push(level);
      } else if (entry?.needQuery) lists.push([]);
    }
    return lists;
  }

  /** Whether the path ends in a leaf. */
  get isChooseAll(): boolean {
    return this.value.length >= this.itemsForRender.length;
  }

  get tabs(): { label: string; value?: CascadeValue }[] {
    const { defaultTabLabel: label, isChooseAll, valueObjects } = this;
    if (typeof label !== 'string') {
      return label.slice(0, this.value.length + (isChooseAll ? 0 : 1)).map(title => ({ label: title }));
    }
    if (valueObjects.slice(0, -1).some(entry => entry && !entry.children && !entry.needQuery)) {
      logUtils.error('FlatPicker value长度 和数据级联层级不匹配，请检查');
    }
    const chosen = valueObjects.filter(entry => entry !== undefined);
    return isChooseAll ? chosen : [...chosen, { label, value: -999 }];
  }

  /** The entry whose children are shown in the list of a level. */
  getLeft(level: number): CascadeEntry | undefined {
    return level > 0 && level <= this.value.length
      ? entryOf(this.itemsForRender[level - 1], this.value[level - 1])
      : undefined;
  }

  /** The entry that the path ends in. */
  get curLeft(): CascadeEntry | undefined {
    return this.valueObjects.at(-1);
  }

  /** The entries of the path, nothing for a value that isn't in the tree. */
  get valueObjects(): (CascadeEntry | undefined)[] {
    let level: CascadeEntry[] | null | undefined = this.data;
    return this.value.map(value => {
      const entry = entryOf(level, value);
      if (entry) level = entry.children;
      return entry;
    });
  }

  updateValue(value: readonly CascadeValue[]): FlatPickerAdapter {
    return new FlatPickerAdapter({ ...this, value });
  }

  /** Writes the requested children into the entry. Without children, it becomes a leaf. */
  updateData(entry: CascadeEntry, children?: CascadeEntry[] | null): FlatPickerAdapter {
    if (children?.length) entry.children = children;
    else delete entry.children;
    entry.needQuery = false;
    return new FlatPickerAdapter(this);
  }
}
