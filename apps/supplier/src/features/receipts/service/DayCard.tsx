/*
 * Draws a day's card from texts that are already formatted: the date and city in the title, the
 * count and total beside it, and a grid of labelled figures. It keeps no state: the parent says
 * whether the card is open and is told when the button is pressed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import { FoldButton } from './FoldButton';

/** A day's totals as texts. */
export interface DayFigures {
  /**
   * Without the currency sign, which the card puts in front.
   */
  totalAmount: string;
  /** Two rows of two: their labels and values. */
  figures: [label: string, value: string][];
}

/**
 * The caller's formatter supplies the inherited texts; the rest comes from the day itself and the
 * list.
 */
interface Props extends DayFigures {
  feeDay: string;
  totalCount?: number;
  cityName?: string;
  isOpen: boolean;
  onToggle: () => void;
}

/** One day's service receipts: their number and total, and the figures for losses and processing. */
export function DayCard(props: Props) {
  // The labels in `figures` serve as keys, so they must differ within a card. Each figure takes
  // half the width, which makes four of them wrap into two rows.
  const { feeDay, totalCount, totalAmount, cityName, figures, isOpen, onToggle } = props;
  return (
    <SectionCard
      title={
        <>
          <Text style={[blocks.title, styles.strong]}>{feeDay}</Text>
          <Text style={blocks.grey}>{cityName}</Text>
        </>
      }
      state={
        <Text style={[blocks.title, styles.figures]}>
          {totalCount}单 | <Text style={styles.strong}>¥{totalAmount}</Text>
        </Text>
      }
    >
      <View style={styles.grid}>
        {figures.map(([label, value]) => (
          <View key={label} style={styles.figure}>
            <Text style={styles.label}>{label}</Text>
            <Text style={[blocks.text, styles.figures]}>{value}</Text>
          </View>
        ))}
      </View>
      <FoldButton isOpen={isOpen} openText="展开更多" onPress={onToggle} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  strong: { fontWeight: '600' },
  figures: { fontVariant: ['tabular-nums'] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  figure: { width: '50%' },
  label: { fontSize: 12, lineHeight: 17, color: '#757575' },
});
