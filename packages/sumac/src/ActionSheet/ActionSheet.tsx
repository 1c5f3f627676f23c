/*
 * Stacks an optional header, a scrolling body and an optional footer inside a popup at the bottom.
 * The sheet has no state of its own: it hands its props on, and the header and the footer each
 * take the texts and handlers they need. Styles are looked up by the name of the current release
 * and combined with the caller's `styles`.
 */
import { homeBarHeight } from '@zv/phone';
import { Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useWindowDimensions } from '../foundation/hooks';
import { useRelease } from '../foundation/release';
import { useStyleNew } from '../foundation/styles';
import { Popup } from '../Popup/Popup';
import { type ActionSheetAction, ActionSheetCell } from './ActionSheetCell';
import { ActionSheetHeader, type ActionSheetHeaderProps } from './ActionSheetHeader';
import { rowLine, stylesOf } from './styles';

/**
 * Extends the header's props because the sheet passes its whole props object to the header.
 * `onClose` therefore serves both the popup and the header's close button.
 */
export interface ActionSheetProps extends ActionSheetHeaderProps {
  visible?: boolean;
  maskClosable?: boolean;
  onOpen?: () => void;
  /** Draws the whole header, buttons included. */
  renderHeader?: () => ReactNode;
  /**
   * Rows are told apart by position, and a line is drawn after each row but the last: three rows
   * have two lines.
   */
  actions?: ActionSheetAction[];
  /** Draws the body in place of the rows. */
  renderContent?: () => ReactNode;
  /**
   * A name selects a built-in button. An object describes a button of the caller's, which has no
   * description line.
   */
  footerAction?: 'confirm' | 'cancel' | Omit<ActionSheetAction, 'desc' | 'descStyle'>;
  /** Draws the footer; used only with a `footerAction`. */
  renderFooter?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Keeps the last row above the phone's home bar. */
const homeBar = { height: homeBarHeight };

/** A sheet of choices at the bottom of the screen. The caller closes it with `visible`. */
export function ActionSheet(props: ActionSheetProps) {
  const { title, desc, headerAction, renderHeader, actions = [], renderContent } = props;
  const styles = useStyleNew(stylesOf[useRelease().name], props.styles);
  // The sheet takes at most 0.7 of the window's height, such as 560 of 800. Header and footer lie
  // outside the scroll view, so they stay in place while a long body scrolls.
  const { height } = useWindowDimensions();
  // An empty title or description counts as none, so no empty bar is drawn for it.
  const hasHeader = Boolean(title || desc || headerAction || renderHeader);
  return (
    <Popup
      visible={props.visible}
      position="bottom"
      maskClosable={props.maskClosable}
      onOpen={props.onOpen}
      onClose={props.onClose}
    >
      <View style={[{ maxHeight: 0.7 * height }, styles.wrapper, props.style]}>
        {hasHeader && (renderHeader ? renderHeader() : <ActionSheetHeader {...props} />)}
        <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
          {renderContent ? (
            renderContent()
          ) : (
            <View style={styles.contentWrapper}>
              {actions.map((action, at) => (
                <Fragment key={at}>
                  <ActionSheetCell {...action} />
                  {at < actions.length - 1 && <View style={rowLine} />}
                </Fragment>
              ))}
            </View>
          )}
        </ScrollView>
        <Footer {...props} />
        <View style={homeBar} />
      </View>
    </Popup>
  );
}

function Footer({ footerAction, renderFooter, onCancel, onConfirm, styles: overrides }: ActionSheetProps) {
  // The hooks must run before the early returns: React needs the same hooks in each render, even
  // when `footerAction` comes or goes.
  const styles = useStyleNew(stylesOf[useRelease().name], overrides);
  if (!footerAction) return null;
  if (renderFooter) return renderFooter();
  const builtIn = {
    confirm: {
      title: '确定',
      titleStyle: styles.footerConfirmTitleStyle,
      style: styles.footerConfirmWrapper,
      onPress: onConfirm,
    },
    cancel: {
      title: '取消',
      titleStyle: styles.footerTitleStyle,
      style: styles.footerInnerWrapper,
      onPress: onCancel,
    },
  };
  // Only the built-in buttons are tied to `onConfirm` and `onCancel`. An object brings its own
  // `onPress`, and the sheet's two handlers are not called for it.
  const action = typeof footerAction === 'string' ? builtIn[footerAction] : footerAction;
  return (
    <View style={styles.footerWrapper}>
      <ActionSheetCell {...action} />
    </View>
  );
}
