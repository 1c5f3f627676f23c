import { type ComponentProps, useLayoutEffect, useState } from 'react';
import { CountedInput } from '../form/CountedInput';
import { EntrySheet } from './EntrySheet';

interface Props extends Pick<ComponentProps<typeof CountedInput>, 'longest' | 'placeholder'> {
  visible: boolean;
  title?: string;
  confirmText?: string;
  onCancel: () => void;
  /** The panel stays open until its parent closes it, so that a refused text isn't lost. */
  onConfirm: (text: string) => void;
}

/** A sheet for one text, empty at each opening. */
export function TextPanel(props: Props) {
  const { visible, title, confirmText = '提交', onCancel, onConfirm, ...input } = props;
  const [text, setText] = useState('');
  useLayoutEffect(() => setText(''), [visible]);
  return (
    <EntrySheet
      visible={visible}
      title={title}
      confirmText={confirmText}
      disabled={!text}
      onCancel={onCancel}
      onConfirm={() => onConfirm(text)}
    >
      <CountedInput {...input} autoFocus value={text} onChange={setText} />
    </EntrySheet>
  );
}
