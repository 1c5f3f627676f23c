/*
 * Provides the common frame of the feedback blocks: a title that explains itself in an alert, a
 * header with period buttons, and a body that waits for the server. The header reports a chosen
 * period to its owner, who is expected to load the figures; these come back to the body as asked.
 * The body draws its rows only when there are some, and otherwise a text that asks for patience.
 */
import { appTheme } from '@zv/app-theme';
import { Modal } from '@zv/legacy-kit';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Answered } from '../../ui/Answered';
import { EmptyView } from '../../ui/EmptyView';
import { ExplanationIcon } from '../../ui/pictures/lineIcons';
import { blocks } from '../../ui/theme/blocks';
import type { Asked } from '../../ui/useAnswer';
import type { PeriodCode } from './api';
import { periods } from './periods';

/** A block's title. A tap explains its figures. */
export const Title = ({ title, tips }: { title: string; tips: string }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${title}说明`}
    style={styles.title}
    onPress={() => Modal.alert('', tips, [{ text: '确定' }])}
  >
    <Text style={styles.titleText}>{title}</Text>
    <ExplanationIcon size={16} />
  </Pressable>
);

interface HeaderProps {
  title: string;
  tips: string;
  /** Called on every press, also on the chosen period. */
  onSelected: (period: PeriodCode) => void;
}

/** A block's title, with buttons for the period of its figures. */
export function FeedBackPeriodHeader({ title, tips, onSelected }: HeaderProps) {
  // Only marks the button. The owner is not told of this first value, so its own first period must
  // be month as well.
  const [chosen, choose] = useState<PeriodCode>('month');
  return (
    <View style={styles.header}>
      <Title title={title} tips={tips} />
      <View style={styles.periods} accessibilityRole="radiogroup">
        {periods.map(({ code, title: name }) => (
          <Pressable
            key={code}
            accessibilityRole="radio"
            accessibilityState={{ checked: code === chosen }}
            style={styles.period}
            onPress={() => {
              onSelected(code);
              // The mark moves at once, without waiting for the figures of the new period.
              choose(code);
            }}
          >
            <Text style={[blocks.grey, code === chosen && styles.chosen]}>{name}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * Row is whatever the server lists for the block, so one body serves different figures.
 */
interface BodyProps<Row> {
  asked: Asked<Row[]>;
  /** The usual height of the figures, kept free while they load. */
  height: number;
  /**
   * Called only with at least one row, so it may read rows[0] without a check. Without rows the
   * content is centred in the kept height; with rows it starts at the top.
   */
  children: (rows: Row[]) => ReactNode;
}

/** A block's figures. The empty text shows only after the server has answered. */
export const Body = <Row,>({ asked, height, children }: BodyProps<Row>) => (
  <View style={{ minHeight: height, justifyContent: asked.answer?.length ? 'flex-start' : 'center' }}>
    <Answered asked={asked}>
      {rows =>
        rows.length > 0 ? (
          children(rows)
        ) : (
          <EmptyView text="您暂未收到用户反馈，敬请期待" style={styles.empty} />
        )
      }
    </Answered>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  title: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  titleText: { fontSize: 16, fontWeight: '600', color: appTheme.$color_text_base },
  periods: { flexDirection: 'row' },
  period: {
    minHeight: 44,
    minWidth: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
  },
  chosen: { color: appTheme.$global_base },
  empty: { paddingBottom: 16 },
});
