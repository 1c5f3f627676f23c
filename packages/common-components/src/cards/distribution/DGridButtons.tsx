import type { ComponentProps } from 'react';
import { Button } from '../../Button/Button';
import type { ButtonType } from '../../Button/types';
import { Grid } from '../../Grid/Grid';
import { View } from '../../primitivesIndex';
import { BottomButtons } from '../store/BottomButtons';

export interface GridButton {
  name?: string;
  /** What a press means. */
  action_type?: string;
  action_content?: unknown;
  buttonType?: ButtonType;
  buttonDisable?: boolean;
}

type RowProps = ComponentProps<typeof BottomButtons>;

export interface ButtonEvents<Record> {
  /** In a row it hears the button as the row knows it, otherwise the record itself. */
  onButtonPress?: (button: Record | RowButton, index: number) => void;
  onMenuPress?: RowProps['onMenuPress'];
  onMorePress?: RowProps['onMorePress'];
}

interface RowButton {
  name?: string;
  jumpContent: unknown;
  jumpType?: string;
}

type GridProps<Record> = Omit<ComponentProps<typeof Grid<Record>>, 'renderItem'>;

export interface Props<Record extends GridButton>
  extends Omit<Partial<GridProps<Record>>, 'data'>,
    ButtonEvents<Record> {
  /** "normal" is the row of a card's foot; anything else a grid of buttons. */
  showType?: 'normal' | 'space' | (string & {});
  data: readonly Record[];
}

/** A card's buttons, in its foot's row or in a grid. */
export function DGridButtons<Record extends GridButton>(props: Props<Record>) {
  const {
    showType,
    data,
    onButtonPress,
    onMenuPress,
    onMorePress,
    onPress: _ignored,
    style,
    ...grid
  } = props;
  if (showType === 'normal') {
    const buttons = data.map(({ name, action_content, action_type }) => ({
      name,
      jumpContent: action_content,
      jumpType: action_type,
    }));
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
      columns={3}
      horizontalSpace={9}
      verticalSpace={8}
      {...grid}
      data={data}
      style={[{ paddingHorizontal: 0, paddingVertical: 0 }, style]}
      renderItem={(button, index) => (
        // A press on a button that is off ends here: it doesn't reach the card around.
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
