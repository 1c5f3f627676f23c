/*
 * Draws one month of days with a title, arrows and a confirm button, either in place or inside a
 * popup at the bottom of the screen. The position among the months and the selection are kept
 * here, while visibility belongs to the owner: the component reports through `onVisibleChange` and
 * waits for a new `visible`. A tap goes from the panel into the selection, returns to the panel as
 * `selectedDate`, and reaches the owner again through the confirm button.
 */
import { hasNotch } from '@zv/phone';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Button } from '../Button/Button';
import {
  CalendarPanel,
  type CalendarPanelProps,
  type CalendarSelection,
} from '../CalendarPanel/CalendarPanel';
import { monthsBetween, monthTitle } from '../calendar/month';
import { useWindowDimensions } from '../foundation/hooks';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon } from '../Icon/Icon';
import { Popup } from '../Popup/Popup';

type PanelSettings = Pick<
  CalendarPanelProps,
  'type' | 'firstDayOfWeek' | 'minDate' | 'maxDate' | 'inRangeColor' | 'renderDate'
>;

export interface CalendarAlertProps extends PanelSettings {
  visible?: boolean;
  /** Called when the popup opens, when it should close and when it has closed. */
  onVisibleChange?: (visible: boolean) => void;
  /** False draws the calendar in place, without a popup. */
  poppable?: boolean;
  /** Which of the months is shown first. */
  monthOffset?: number;
  maskClosable?: boolean;
  showConfirmButton?: boolean;
  confirmButtonText?: string;
  /** The first selection. Later changes are ignored. */
  defaultDate?: CalendarSelection;
  leftArrow?: ReactNode;
  rightArrow?: ReactNode;
  onChange?: (selection: CalendarSelection) => void;
  /**
   * The selection is undefined when nothing was chosen and no default was given. The sheet doesn't
   * close by itself after a confirmation, so the handler has to call `close`.
   */
  onConfirm?: (selection: CalendarSelection | undefined, close: () => void) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const calendarAlertStyles = (tokens: Tokens) =>
  ({
    title: { fontSize: tokens.font_size, fontWeight: 'bold', color: tokens.text_color },
    headerWrapper: {
      position: 'relative',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 16,
      backgroundColor: tokens.container_bg_color,
    },
    leftArrowWrapper: { position: 'absolute', left: 12, top: 11 },
    rightArrowWrapper: { position: 'absolute', right: 12, top: 11 },
    btnWrapper: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: tokens.page_bg_color },
  }) as const;

/** The popup always has room for six weeks, so that its height never changes. */
const panelStyles = { popup: { marginTop: -12, height: 338 }, inPlace: { height: 'auto' } } as const;

/** A sheet with one month at a time, in which days are chosen and confirmed. */
export function NewerCalendarAlert(props: CalendarAlertProps) {
  const { visible = false, onVisibleChange, poppable = true, minDate, maxDate, onConfirm } = props;
  const styles = useStyleNew(calendarAlertStyles, props.styles);
  const { width } = useWindowDimensions();
  // The bounds are compared by identity, so Date objects made anew at each render rebuild the
  // list.
  const months = useMemo(() => monthsBetween(minDate, maxDate), [minDate, maxDate]);
  // Read at the first render only. A later `monthOffset` doesn't move the calendar.
  const [position, setPosition] = useState(props.monthOffset ?? 0);
  const [selection, setSelection] = useState(props.defaultDate);
  // Keeps the index inside the list when the offset is too large or negative, or when new bounds
  // leave fewer months. With three months, 5 becomes 2 and -1 becomes 0.
  const shown = Math.max(0, Math.min(position, months.length - 1));
  // This hides nothing itself. One closing can report false more than once, from the confirmation
  // or the mask and again when the popup has closed, so owners must tolerate repeats.
  const close = () => onVisibleChange?.(false);

  useEffect(() => {
    // A sheet that starts hidden reports once that it is closed.
    if (poppable && !visible) close();
  }, []);

  // Steps from the clamped index, not from `position`, so the first press after a clamp already
  // changes the month. An arrow is drawn only where a neighbouring month exists, which keeps the
  // step inside the list.
  const arrow = (side: 'left' | 'right', step: 1 | -1, own: ReactNode) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={step < 0 ? '上个月' : '下个月'}
      hitSlop={12}
      style={styles[`${side}ArrowWrapper`]}
      onPress={() => setPosition(shown + step)}
    >
      {own ?? <Icon icon={`icon_${side}_outlined`} size={22} />}
    </Pressable>
  );
  // The button is 32 narrower than the window to fit the 16 of padding on both sides. The extra
  // space below it is for phones with a notch, and just in the popup, which sits at the screen's
  // bottom edge.
  const content = (
    <View collapsable={false} style={props.style}>
      <View style={styles.headerWrapper}>
        {shown > 0 ? arrow('left', -1, props.leftArrow) : null}
        <Text style={styles.title}>{monthTitle(months[shown])}</Text>
        {shown < months.length - 1 ? arrow('right', 1, props.rightArrow) : null}
      </View>
      <CalendarPanel
        style={poppable ? panelStyles.popup : panelStyles.inPlace}
        type={props.type}
        firstDayOfWeek={props.firstDayOfWeek}
        selectedDate={selection}
        minDate={minDate}
        maxDate={maxDate}
        inRangeColor={props.inRangeColor}
        currentMonth={months[shown]}
        renderDate={props.renderDate}
        onChange={next => {
          // Sent at each change in the panel, before any confirmation, so a half-chosen range can
          // arrive here.
          props.onChange?.(next);
          setSelection(next);
        }}
      />
      {(props.showConfirmButton ?? true) ? (
        <View style={[styles.btnWrapper, { paddingBottom: hasNotch && poppable ? 22 : 0 }]}>
          <Button width={width - 32} onPress={() => onConfirm?.(selection, close)}>
            {props.confirmButtonText ?? '确认'}
          </Button>
        </View>
      ) : null}
    </View>
  );

  if (!poppable) return content;
  return (
    <Popup
      testID="popup"
      visible={visible}
      position="bottom"
      maskClosable={props.maskClosable ?? false}
      onOpen={() => onVisibleChange?.(true)}
      onClose={close}
      onClosed={close}
    >
      {content}
    </Popup>
  );
}
