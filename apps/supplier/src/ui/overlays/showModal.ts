import { appTheme } from '@zv/app-theme';
import { Modal } from '@zv/legacy-kit';
import type { ReactNode } from 'react';

interface ModalButton {
  text: string;
  /** The main button, in the app's blue. The others are grey. */
  active?: boolean;
  /** Runs once the dialog has closed. */
  onPress?: () => void;
}

interface Options {
  title?: string;
  content?: ReactNode;
  /** The styles of the dialog's parts. They replace all default styles. */
  modalStyle?: Parameters<typeof Modal.alert>[3];
  /** From left to right. */
  btns?: ModalButton[];
}

const usualStyle = {
  styles: {
    header: { fontSize: 16, color: appTheme.$color_text_base, textAlign: 'center', paddingBottom: 17 },
    body: { paddingHorizontal: 17, paddingTop: 24 },
    innerContainer: { borderRadius: 12, width: 275 },
  },
} as const;

/** A dialog in one call: `showModal({ content: '您没有编辑权限' })`. A press on a button closes it. */
export function showModal({
  title = '提示',
  content,
  modalStyle = usualStyle,
  btns = [{ text: '确定', active: true }],
}: Options): void {
  const actions = btns.map(({ text, active, onPress }) => ({
    text,
    style: {
      color: active ? appTheme.$global_base : appTheme.$color_text_third,
      fontSize: appTheme.$font_size_base,
    },
    onPress,
  }));
  Modal.alert(title, content, actions, modalStyle);
}
