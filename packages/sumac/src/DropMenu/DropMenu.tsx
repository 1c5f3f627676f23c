/*
 * Draws a trigger and, while the menu is open, a panel of choices through a portal. `useSelection`
 * holds what is chosen and the title for it, `useMenuToggle` holds the open state, the animation
 * and the trigger's ref, and this component connects the two. A pick goes from `OptionList` to the
 * selection and then to `onChange`. With the buttons shown, the menu waits for a confirmation,
 * which reports the choice and closes it; without them the pick closes it directly.
 */
import { useBackKey } from '@zv/phone';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../Button/Button';
import { useWindowDimensions } from '../foundation/hooks';
import { usePortal } from '../foundation/portal';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import { DropMenuItem } from './DropMenuItem';
import { DropPanel } from './DropPanel';
import { OptionList } from './OptionList';
import { dropMenuStyles } from './styles';
import { type DropMenuHandle, type MenuReports, useMenuToggle } from './useMenuToggle';
import { type DropMenuOption, useSelection } from './useSelection';

export type { DropMenuHandle, DropMenuOption };

/** One option, a list of options in multiple choice, or undefined when none is chosen. */
type Picked = DropMenuOption | DropMenuOption[] | undefined;

export interface DropMenuProps extends MenuReports {
  /** What is chosen at first: a text, or a list of texts in multiple choice. */
  value?: string | string[];
  /**
   * Title of the trigger while nothing is chosen.
   */
  defaultTitle?: string;
  options: DropMenuOption[];
  mutiple?: boolean;
  /** Without the buttons a pick applies at once and closes the menu. */
  showActions?: boolean;
  cancelText?: string;
  confirmText?: string;
  /**
   * When false, a tap on the mask does nothing; the back key still closes the menu.
   */
  maskClosable?: boolean;
  direction?: 'down' | 'up';
  /**
   * A name is drawn in the primary colour while the menu is open. A function receives the open
   * state and draws the icon itself, so `iconSize` does not affect it.
   */
  icon?: IconName | ((open: boolean) => ReactNode);
  iconSize?: number;
  /** Identifies the menu in its group. */
  name?: string;
  renderTrigger?: (open: boolean) => ReactNode;
  /**
   * Replaces the options and also the buttons. `onChange`, `onReset` and `onConfirm` are then not
   * called by the menu.
   */
  renderDropPanel?: () => ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * A numeric `height` in here also sets the least height of the trigger.
   */
  menuItemStyle?: StyleProp<ViewStyle>;
  menuItemStyles?: StyleOverrides;
  /** Style of the mask. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /**
   * Called at each pick, even one that has not been confirmed yet.
   */
  onChange?: (picked: Picked) => void;
  onReset?: () => void;
  /**
   * Called by the confirm button alone, so it stays silent when `showActions` is false.
   */
  onConfirm?: (picked: Picked) => void;
}

/** A filter: its trigger shows what is chosen, and the choices slide out of the trigger's edge. */
export function DropMenu(props: DropMenuProps) {
  const { options, mutiple = false, showActions = true, direction = 'down', maskClosable = true } = props;
  const { defaultTitle = '未选择', name = '', icon, iconSize = 8 } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(dropMenuStyles, props.styles);
  const selection = useSelection({ value: props.value, options, mutiple, defaultTitle });
  const { isRow, open, opening, trigger, fade, slide, toggle, slideOut } = useMenuToggle(props, name);

  // The second argument tells the selection to apply the pick at once, which is wanted only when
  // there are no buttons to confirm it. The owner hears of the pick before the menu starts to
  // close.
  const pick = (values: string[]) => {
    const picked = selection.pick(values, !showActions);
    props.onChange?.(picked);
    if (!showActions) toggle(false);
  };
  // Leaves the menu open, so that the user can choose again or confirm the empty choice.
  const reset = () => {
    selection.reset();
    props.onReset?.();
  };
  const confirm = () => {
    const confirmed = selection.confirm();
    props.onConfirm?.(confirmed);
    toggle(false);
  };

  // The back key is taken over only while the menu is open.
  useBackKey(open, () => toggle(false));

  // `styles` must come after the spread: `props.styles` holds the caller's overrides, while
  // `Actions` needs the finished sheet.
  const actions = showActions && <Actions {...props} styles={styles} onReset={reset} onConfirm={confirm} />;
  // The panel exists only while the menu is open, and `slideOut` is handed to it to be called once
  // it has its place. The buttons are drawn at the end away from the trigger: last when the panel
  // opens downwards, first when it opens upwards.
  const panel = usePortal(
    open ? (
      <DropPanel
        trigger={trigger}
        direction={direction}
        opening={opening}
        fade={fade}
        slide={slide}
        onPlaced={slideOut}
        onPressMask={maskClosable ? () => toggle(false) : undefined}
        maskStyle={props.style}
        styles={styles}
      >
        {props.renderDropPanel ? (
          props.renderDropPanel()
        ) : (
          <>
            {direction === 'up' && actions}
            <OptionList
              options={options}
              chosen={selection.chosen}
              mutiple={mutiple}
              onPick={pick}
              styles={styles}
            />
            {direction === 'down' && actions}
          </>
        )}
      </DropPanel>
    ) : null,
    () => toggle(false),
  );

  // `menuItemStyle` wins over the `wrapper` override when both have a height. A height that is not
  // a number, such as '50%', cannot be used here, and the token takes its place.
  const { height } = StyleSheet.flatten([props.menuItemStyles?.wrapper, props.menuItemStyle]) ?? {};
  // On a phone `flex: 1` in a column starts at a height of 0, so the trigger needs a minimum.
  const room: ViewStyle = props.renderTrigger
    ? { flexGrow: 1, flexShrink: 1 }
    : { flex: 1, minHeight: typeof height === 'number' ? height : tokens.dropdown_item_height };
  // False for a function or a missing icon; `|| undefined` below turns that into no icon at all.
  const namedIcon = typeof icon === 'string' && (
    <Icon icon={icon} size={iconSize} color={open ? tokens.primary_color : tokens.text_color} />
  );
  // In a row the triggers share the width evenly through `flex: 1`. Elsewhere `room` applies,
  // which sets no minimum height for a trigger drawn by the caller.
  return (
    <>
      <Pressable
        ref={trigger}
        accessibilityRole="button"
        accessibilityState={{ expanded: open }}
        onPress={() => toggle()}
        style={[isRow ? { flex: 1 } : room, props.wrapperStyle]}
      >
        {props.renderTrigger ? (
          props.renderTrigger(open)
        ) : (
          <DropMenuItem
            active={open}
            text={selection.title}
            selected={selection.hasChoice}
            icon={typeof icon === 'function' ? icon(open) : namedIcon || undefined}
            style={props.menuItemStyle}
            styles={props.menuItemStyles}
          />
        )}
      </Pressable>
      {panel}
    </>
  );
}

interface ActionsProps extends Pick<DropMenuProps, 'cancelText' | 'confirmText'> {
  /**
   * The finished sheet, not the overrides that `DropMenuProps` has under the same name.
   */
  styles: ReturnType<typeof dropMenuStyles>;
  onReset: () => void;
  onConfirm: () => void;
}

/**
 * Reset and confirm each take half of the window, 187.5 at a width of 375. The defaults apply when
 * the texts are undefined, so an empty string is kept.
 */
function Actions({ cancelText = '重置', confirmText = '确定', styles, onReset, onConfirm }: ActionsProps) {
  const { width } = useWindowDimensions();
  const { text_color } = useThemeNew();
  // Takes the border and the colour off the secondary button, so that reset looks plain beside the
  // confirm button.
  const plain = { wrapperSecondary: { borderWidth: 0 }, textSecondary: { color: text_color } };
  return (
    <View style={styles.actionsStyle}>
      <Button type="secondary" radius={0} width={width / 2} styles={plain} onPress={onReset}>
        {cancelText}
      </Button>
      <Button radius={0} width={width / 2} onPress={onConfirm}>
        {confirmText}
      </Button>
    </View>
  );
}
