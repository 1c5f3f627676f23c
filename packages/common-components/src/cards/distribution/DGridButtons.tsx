import type { ComponentProps } from 'react';
import { Button } from '../../forms/Button/Button';
import type { ButtonType } from '../../forms/Button/types';
import { Grid } from '../../layout/Grid/Grid';
import { View } from '../../primitivesIndex';
import { BottomButtons } from '../store/BottomButtons';

interface GridButton {
  name?: string;
  /** What a press means. */
  action_type?: string;
  action_content?: unknown;
  buttonType?: ButtonType | null;
  buttonDisable?: boolean | null;
}

/** What `onButtonPress` gets for a button in the row at a card's foot. */
interface RowButton {
  name?: string;
  jumpContent: unknown;
  jumpType?: string;
}

type RowProps = ComponentProps<typeof BottomButtons<RowButton>>;
type GridProps<Entry> = Omit<ComponentProps<typeof Grid<Entry>>, 'data' | 'renderItem'>;

interface Props<Entry> extends GridProps<Entry>, Pick<RowProps, 'onMenuPress' | 'onMorePress'> {
  data?: readonly Entry[] | null;
  /** "normal" shows a row at the card's foot, anything else a grid. */
  showType?: 'normal' | 'space' | (string & {});
  /** In a grid, it is called with the record itself. */
  onButtonPress?: (button: Entry | RowButton, index: number) => void;
}

/** A card's buttons, in a row at its foot or in a grid. */
export function DGridButtons<Entry extends GridButton>(props: Props<Entry>) {
  const { showType, data, onButtonPress, onMenuPress, onMorePress, style, ...grid } = props;
  const { columns = 3, horizontalSpace = 9, verticalSpace = 8 } = grid;
  if (showType === 'normal') {
    // Servers also send an empty text in place of the list.
    const buttons = (data || []).map(
      button =>
        button && { name: button.name, jumpContent: button.action_content, jumpType: button.action_type },
    );
    return (
      <BottomButtons
        buttons={buttons}
        onPress={onButtonPress}
        onMenuPress={onMenuPress}
        onMorePress={onMorePress}
      />
    );
  }
  return (
    <Grid
      {...grid}
      columns={columns}
      horizontalSpace={horizontalSpace}
      verticalSpace={verticalSpace}
      // The buttons handle the presses themselves.
      onPress={undefined}
      data={data ?? []}
      style={[{ paddingHorizontal: 0, paddingVertical: 0 }, style]}
      renderItem={(button, index) => (
        // Keeps a press on a disabled button from reaching the card.
        <View onStartShouldSetResponder={() => true}>
          <Button
            type={button.buttonType}
            disabled={typeof button.buttonDisable === 'boolean' ? button.buttonDisable : undefined}
            style={{ height: 40 }}
            onPress={() => onButtonPress?.(button, index)}
          >
            {button.name}
          </Button>
        </View>
      )}
    />
  );
}
