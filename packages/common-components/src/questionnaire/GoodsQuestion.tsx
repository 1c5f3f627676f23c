/*
 * Draws a question's head and, under it, its goods in three columns, each with a mark for its
 * choice. The choice is kept by the caller: a press only reports its position through `onToggle`,
 * and the mark changes when new `flags` arrive. Both use the order of `aggregation`.
 */
import { Good, type GoodRecord } from '../cards/goods/Good';
import { DEVICE_WIDTH } from '../device';
import { CommonIcon } from '../display/CommonIcon/CommonIcon';
import { Grid } from '../layout/Grid/Grid';
import { CStyleSheet, View } from '../primitivesIndex';
import { QuestionHead, type QuestionProps } from './QuestionHead';

interface Props extends QuestionProps {
  /** Which of the goods are chosen. */
  flags: readonly boolean[];
  onToggle: (position: number) => void;
}

/** A question in which the user chooses among goods. */
export function GoodsQuestion({ flags, onToggle, ...question }: Props) {
  const { data, index, displayForm, mStyles } = question;
  const isPage = displayForm === 'page';
  return (
    <View
      style={isPage ? [{ marginTop: index === 0 ? 0 : 16 }, mStyles.pageSelectorViewStyle] : { marginTop: 5 }}
    >
      <QuestionHead {...question} />
      <Grid<GoodRecord>
        data={data.aggregation ?? []}
        columns={3}
        style={styles.grid}
        itemStyle={styles.cell}
        renderItem={(goods, position) => (
          <>
            <CommonIcon
              name={flags[position] ? 'ic_radio' : 'ic_unselected'}
              color={flags[position] ? '$primary_color' : '$text_color_hint'}
              size={16}
              style={styles.mark}
            />
            <Good vertical data={goods} styles={{ image: styles.image }} onPress={() => onToggle(position)} />
          </>
        )}
      />
    </View>
  );
}

/**
 * At a width of 370, each image gets (370 - 70) / 3 = 100. This is computed once, when the module
 * loads.
 */
const side = (DEVICE_WIDTH - 70) / 3;

/**
 * `mark` takes no room in its cell. It is drawn before the goods, so `zIndex` has to keep it on
 * top.
 */
const styles = CStyleSheet.create({
  grid: { paddingHorizontal: 0, paddingTop: 21, paddingBottom: 0 },
  cell: { backgroundColor: 'transparent' },
  mark: { position: 'absolute', left: 4, top: 4, zIndex: 1 },
  image: { width: side, height: side },
});
