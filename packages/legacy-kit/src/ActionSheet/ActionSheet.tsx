/*
 * Shows a sheet of labelled buttons over the page and reports the index of the chosen one. Each
 * call adds a `Sheet` as a portal layer of its own, which holds its visibility itself. An answer
 * first hides the sheet and goes to the caller at once. The layer is removed only when the closing
 * animation has ended, so the sheet can still slide out.
 */
import { homeBarHeight } from '@zv/phone';
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { ModalView } from '../Modal/ModalView';
import { portal } from '../portal/layers';
import { type StyleFactory, theme, useThemedStyles } from '../theme';

interface ActionSheetOptions {
  title?: string;
  /** The labels of the buttons. */
  options: string[];
  /** The index of the cancel button at the bottom. A tap beside the sheet reports this index too. */
  cancelButtonIndex?: number;
}

interface SheetProps extends ActionSheetOptions {
  onAnswer: (index: number) => void;
  /**
   * Called once the sheet has slid out, so that its layer can be removed.
   */
  onGone: () => void;
}

function Sheet({ title, options, cancelButtonIndex, onAnswer, onGone }: SheetProps) {
  const parts = useThemedStyles(sheetStyles);
  const [visible, setVisible] = useState(true);
  // The caller gets the index while the sheet is still sliding out, so its code can't assume that
  // the layer is gone.
  const answer = (index: number) => {
    setVisible(false);
    onAnswer(index);
  };
  const button = (index: number) => (
    <Pressable
      key={index}
      accessibilityRole="button"
      style={({ pressed }) => [
        parts.btn,
        index === cancelButtonIndex && parts.cancelBtn,
        pressed && parts.pressed,
      ]}
      onPress={() => answer(index)}
    >
      <Text style={parts.btnText}>{options[index]}</Text>
    </Pressable>
  );
  // Compared with `undefined` because 0 is a valid index. An index outside the list, such as 3 for
  // three labels, counts as no cancel button: a tap beside the sheet then does nothing. With
  // labels A, B, C and index 2, A and B come first, then the gap and C, which still reports 2.
  const hasCancel = cancelButtonIndex !== undefined && cancelButtonIndex in options;
  return (
    <ModalView
      visible={visible}
      animationType="slide-up"
      maskClosable={hasCancel}
      onClose={() => hasCancel && answer(cancelButtonIndex)}
      onAnimationEnd={shown => shown || onGone()}
      zIndex={theme.$action_sheet_zindex}
      layerStyle={parts.container}
      maskStyle={parts.mask}
      style={parts.content}
    >
      {title ? (
        <View style={parts.title}>
          <Text style={parts.titleText}>{title}</Text>
        </View>
      ) : null}
      {options.map((_, index) => (index === cancelButtonIndex ? null : button(index)))}
      {hasCancel && (
        <>
          <View style={parts.gap} />
          {button(cancelButtonIndex)}
        </>
      )}
    </ModalView>
  );
}

export const ActionSheet = {
  /** A sheet of choices from the bottom; `onAnswer` gets the index of the pressed label. */
  showActionSheetWithOptions(options: ActionSheetOptions, onAnswer: (index: number) => void): void {
    // `onGone` reads `key` only after the animation, when `portal.add` has long returned it.
    const key: string = portal.add(
      <Sheet {...options} onAnswer={onAnswer} onGone={() => portal.remove(key)} />,
    );
  },
};

const sheetStyles = (tokens => ({
  container: {
    top: Platform.OS === 'ios' ? 64 : 54,
    backgroundColor: 'transparent',
    zIndex: tokens.$action_sheet_zindex,
  },
  content: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    backgroundColor: tokens.$fill_body,
    paddingBottom: homeBarHeight,
  },
  mask: { backgroundColor: tokens.$fill_mask },
  title: { height: 49, alignItems: 'center', justifyContent: 'center', backgroundColor: tokens.$fill_base },
  titleText: { color: tokens.$color_text_third, fontSize: tokens.$font_size_base },
  btn: {
    height: 49,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: tokens.$border_color_secondary,
    backgroundColor: tokens.$fill_base,
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnText: { color: tokens.$color_text_base, fontSize: tokens.$font_size_md },
  cancelBtn: { height: 49 },
  // The lines keep the cancel button apart in themes where the gap has the buttons' colour.
  gap: {
    height: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: tokens.$border_color_secondary,
  },
  pressed: { opacity: 0.5 },
})) satisfies StyleFactory<string>;
