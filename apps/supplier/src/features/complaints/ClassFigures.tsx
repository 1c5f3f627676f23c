/*
 * Shows complaint classes as a ring with chips below it, then ranks the subclasses of one class.
 * The ring and the chips report taps to the same handler, which sets two indexes into the same
 * list: the highlighted slice, which can be cleared, and the chosen class, which can't. The chosen
 * index decides which subclasses are asked for, and their bars are scaled to the largest count
 * among them.
 */
import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { Answered } from '../../ui/Answered';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { type CityAccount, type ComplaintCount, fetchSubClasses, type PeriodCode } from './api';
import { ClassRing, colourAt } from './ClassRing';
import { CountRow, largestOf, totalOf } from './CountRow';

/**
 * The dots of these eight chips all differ: the palette in ClassRing has eight colours and starts
 * again with the ninth class.
 */
const shownAtFirst = 8;

interface Props {
  classes: ComplaintCount[];
  period: PeriodCode;
  supplierId: CityAccount;
  /**
   * Held by the parent: this component only reads it, and asks for a change through `showAll`.
   */
  isWhole: boolean;
  showAll: () => void;
}

/** The classes as a ring and as chips, and the subclasses of the chosen one. */
export function ClassFigures({ classes, period, supplierId, isWhole, showAll }: Props) {
  /** The highlighted slice of the ring. There may be none, but one class is always chosen. */
  const [highlighted, highlight] = useState<number>();
  // An index into `classes`, not a `typeId`. It starts at the first class, so subclasses are asked
  // for before any tap.
  const [chosen, setChosen] = useState(0);
  const parts = useAnswer(async () => {
    // Without an id the server would answer with the classes themselves.
    const id = classes[chosen]?.typeId ?? '';
    // Only a missing id becomes '', so a class whose id is 0 is still asked for.
    return id === '' ? [] : fetchSubClasses(period, supplierId, id);
  }, [chosen]);

  // The ring passes false for a tap on the slice that is already highlighted, which clears it; a
  // chip passes true every time.
  function choose(at: number, isHighlighted: boolean) {
    highlight(isHighlighted ? at : undefined);
    // Setting the same index again would change nothing and so load nothing. A repeated tap asks
    // for the same subclasses anew instead.
    if (at === chosen) void parts.reload();
    else setChosen(at);
  }

  // The ring gets all classes even while the chips are cut short. Nine classes give eight chips
  // and the arrow; eight give no arrow.
  return (
    <>
      <ClassRing classes={classes} highlighted={highlighted} onPress={at => choose(at, at !== highlighted)} />
      <View style={styles.chips}>
        {(isWhole ? classes : classes.slice(0, shownAtFirst)).map((row, at) => (
          <Pressable
            key={at}
            accessibilityRole="radio"
            accessibilityState={{ checked: at === chosen }}
            hitSlop={5}
            style={[styles.chip, at === chosen && styles.chosenChip]}
            onPress={() => choose(at, true)}
          >
            <View style={[styles.dot, { backgroundColor: colourAt(at) }]} />
            <Text
              style={[blocks.text, styles.chipText, at === chosen && styles.chosenText]}
            >{words`${row.typeName}(${totalOf(row)})`}</Text>
          </Pressable>
        ))}
      </View>
      {!isWhole && classes.length > shownAtFirst && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="全部分类"
          style={styles.more}
          onPress={showAll}
        >
          <Arrow size={9} color="#757575" direction="bottom" />
        </Pressable>
      )}
      <View style={[styles.parts, blocks.ruleAbove]}>
        <Text style={blocks.title}>{words`${classes[chosen]?.typeName}分类排行`}</Text>
        <Answered asked={parts}>
          {rows =>
            rows.map((row, at) => <CountRow key={at} row={row} largest={largestOf(rows)} colour="#CAE7FF" />)
          }
        </Answered>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15 },
  chip: {
    maxWidth: '100%',
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: '#E5E5E5',
  },
  chipText: { flexShrink: 1 },
  chosenChip: { borderColor: appTheme.$global_base },
  chosenText: { color: appTheme.$global_base },
  dot: { width: 8, height: 8, borderRadius: 4 },
  more: { height: 44, alignItems: 'center', justifyContent: 'center' },
  parts: { minHeight: 150, marginTop: 12, paddingHorizontal: 15, paddingTop: 12 },
});
