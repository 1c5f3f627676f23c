import { useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';

/**
 * One rule of a form: whether it is broken, the message for the user, and the field. "shown only" scrolls to
 * the field without marking it.
 */
export type Rule<Field extends string> = readonly [
  isBroken: boolean,
  message: string,
  field?: Field,
  how?: 'shown only',
];

interface Checked<Field> {
  marked: ReadonlySet<Field>;
  /** The field to show. */
  first?: Field;
}

/** React Native's types lack this method. */
type Page = ScrollView & { getInnerViewRef(): View };

/** The space left above a field after scrolling to it. */
const above = 16;

/**
 * Checks a form and marks its wrong fields. A pure function returns the rules in their order. A mark
 * disappears as soon as its field is right:
 *
 *     const form = useForm(rulesOf(values));
 *     const mistake = form.check();
 *     if (mistake) return tellMistake(mistake, 1);
 *
 *     <ScrollView {...form.page}>
 *       <ErrorInputItem {...form.row('phone', '请填写正确的电话')} …>电话</ErrorInputItem>
 *       <View ref={form.place('licence')}>{form.isWrong('licence') && …}</View>
 */
export function useForm<Field extends string>(rules: readonly Rule<Field>[]) {
  const scroll = useRef<Page>(null);
  const rows = useRef(new Map<Field, View>()).current;
  const [checked, setChecked] = useState<Checked<Field>>({ marked: new Set() });

  useEffect(() => {
    const row = checked.first && rows.get(checked.first);
    const page = scroll.current;
    // Scrolls the field to the top, where the keyboard never covers it.
    if (row && page) {
      row.measureLayout(page.getInnerViewRef(), (_x, y) => page.scrollTo({ y: Math.max(0, y - above) }));
    }
  }, [checked]);

  /**
   * Marks the field of the first broken rule, scrolls to it and returns the rule's message. Fields of later
   * rules keep their marks. After an `await`, pass the `newest` rules.
   */
  function check(newest = rules): string | undefined {
    const end = newest.findIndex(([isBroken]) => isBroken);
    const [, message, first, how] = newest[end] ?? [];
    const passed = new Set(newest.slice(0, end < 0 ? undefined : end).map(([, , field]) => field));
    setChecked(({ marked }) => ({
      marked: new Set([...marked].filter(field => !passed.has(field)).concat(first && !how ? first : [])),
      first,
    }));
    return message;
  }

  const isWrong = (field: Field) =>
    checked.marked.has(field) && rules.some(([isBroken, , of, how]) => isBroken && of === field && !how);
  const place = (field: Field) => (row: View | null) => {
    if (row) rows.set(field, row);
    else rows.delete(field);
  };
  return {
    check,
    isWrong,
    place,
    /** For an `ErrorInputItem` or a `FieldTitle`. */
    row: (field: Field, errorText: string) => ({
      place: place(field),
      errorText: isWrong(field) ? errorText : undefined,
    }),
    /** For the `ScrollView` that contains the fields. */
    page: {
      ref: scroll,
      keyboardShouldPersistTaps: 'handled',
      automaticallyAdjustKeyboardInsets: true,
    } as const,
  };
}
